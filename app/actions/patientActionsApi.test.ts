/*
 * Checks how habits, completions and readings pass between the back end and the store, using a
 * test store and the answers that a test supplies by method and path. Several tests hold an answer
 * back with a promise, change something meanwhile and then release it, to show that an outdated
 * answer doesn't undo the change. The clock starts at `NOW`, so days, weeks and sent times are
 * known. The expected values hold for the time zone of Los Angeles, where 15:30 on that day is
 * 22:30 GMT.
 */
import { dayKey } from '@zelto/utils/days'
import { type PatientActionAnswer, type PatientActionCompletionAnswer } from '@zelto/wire/patientActions'
import {
  createToggledCompletion,
  findTodaysCompletion,
  getCompletionStatus,
  makeCompletion,
} from '../store/completions'
import {
  addTemporaryCompletion,
  bumpMeterBiomarkersTemporarily,
  removeTemporaryCompletion,
} from '../store/creators/biomarkerActions'
import { selectBiomarkerActionsByIdMap } from '../store/slices/biomarkerActions'
import { selectQueuedBiomarkerReadings } from '../store/slices/biometrics'
import {
  selectDailyCompletionStatusInformation,
  selectPatientActionById,
  selectPatientActionIdsByDateString,
} from '../store/slices/patientActions'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { fetchBiomarkerActions } from './fetchBiomarkerActions'
import { fetchPatientActionDetails } from './fetchPatientActionDetails'
import { completePatientAction, endPatientAction, fetchThisWeeksPatientActions } from './patientActionsApi'
import { sendBiometricRequest } from './readings/sendBiometricRequest'
import { submitWeight } from './readings/submitReadings'

// A Wednesday. The clocks changed on Sunday, so the week has only 167 hours.
const NOW = new Date(2026, 2, 11, 15, 30)

// `nextTick` and `queueMicrotask` stay real, so that code which relies on them goes on without a
// test having to move the clock.
beforeEach(() => jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'queueMicrotask'] }))
afterEach(() => jest.useRealTimers())

/**
 * A habit as the back end sends it. It starts on 1 February and has no end, so it is active on all
 * days that the tests look at, unless `own` says otherwise.
 */
const answer = (id: string, own: Partial<PatientActionAnswer> = {}): PatientActionAnswer => ({
  patient_action_id: id,
  zelto_id: 'z',
  action_template_id: 't',
  title: 'Walk',
  populated_title: 'Walk 20 minutes',
  type: 'checkmark',
  start_date_utc: new Date(2026, 1, 1).toUTCString(),
  created_on_utc: '',
  updated_on_utc: '',
  ...own,
})

/**
 * Completed at 23:30 local time, which is already the next day in UTC: day 10 gives 06:30 GMT on
 * the 11th. Code that took the day from the UTC date would be off by one.
 */
const completion = (day: number, entity_value: string) => ({
  entity_type: 'checkmark',
  entity_value,
  completed_on_utc: new Date(2026, 2, day, 23, 30).toUTCString(),
  user_timezone: 'America/Los_Angeles',
})

const start = (answers: Record<string, unknown>) => {
  const store = testStore()
  const requests = answerWith(answers)
  // Reads only the newest call, so a test has to look at a request before the next one is sent.
  const lastRequest = () => {
    const [url, init] = requests.mock.lastCall!
    return { query: String(url).split('?')[1], body: init?.body && JSON.parse(String(init.body)) }
  }
  return { ...store, requests, lastRequest }
}

test('habits are listed for the days on which they are active, up to today', async () => {
  // Late in the evening of the 9th.
  const ended = answer('ended', { end_date_utc: '2026-03-10T06:30:00' })
  // The null entry has to be skipped without losing the habits after it. The end of `ended` has no
  // time zone and counts as UTC, so it is 23:30 on the 9th here; read as local time, it would keep
  // the habit on the 10th as well.
  const { dispatch, getState, lastRequest } = start({
    'GET /api/v2/actions': { patient_actions: [null, answer('running'), ended] },
  })
  expect(await dispatch(fetchThisWeeksPatientActions())).toBe(true)
  // The week runs from Sunday's midnight to the last millisecond of Saturday. Its start is 8 hours
  // behind UTC and its end only 7, because of the clock change in between.
  expect(lastRequest().query).toBe(
    'isActive=true&shouldIncludeCompletions=true&after=2026-03-08T08%3A00%3A00.000Z&before=2026-03-15T06%3A59%3A59.999Z',
  )
  const idsOn = (day: number) =>
    selectPatientActionIdsByDateString(getState(), dayKey(new Date(2026, 2, day)))
  // The 12th is within the loaded week but still to come, so it has no habits, and the 20th is
  // outside of the week.
  expect([8, 9, 10, 11, 12, 20].map(idsOn)).toEqual([
    ['running', 'ended'],
    ['running', 'ended'],
    ['running'],
    ['running'],
    [],
    [],
  ])
})

test('a habit that is checked off twice has one completion for the day', async () => {
  // This is 23:30 on the 10th in local time, though its UTC date is that of today. If it were
  // taken for today's completion, the first toggle would change it instead of adding one.
  const yesterday = { ...completion(10, 'true'), completed_on_utc: '2026-03-11 06:30:00' }
  const { dispatch, getState, lastRequest } = start({
    'GET /api/v2/actions': { patient_actions: [answer('a', { completions: [yesterday] })] },
    'PATCH /api/v1/patients/actions/a/completions': ({ body }: RequestInit) => ({
      ...JSON.parse(String(body)),
      patient_action_completion_id: 'given',
    }),
  })
  await dispatch(fetchThisWeeksPatientActions())
  const completions = () => selectPatientActionById(getState(), 'a')!.completions!
  const toggle = () =>
    dispatch(completePatientAction('a', createToggledCompletion(findTodaysCompletion(completions()))))
  const status = () => selectDailyCompletionStatusInformation(getState(), dayKey(NOW))

  // There is no completion for today yet, so this creates one, without an id. The back end's
  // answer adds the id 'given', which the second toggle needs.
  await toggle()
  expect(lastRequest().body).toEqual({
    entity_type: 'checkmark',
    entity_value: 'true',
    completed_on_utc: 'Wed, 11 Mar 2026 22:30:00 GMT',
    user_timezone: 'America/Los_Angeles',
  })
  expect(completions().map(getCompletionStatus)).toEqual([true, true])
  expect(status()).toEqual({ completedActionCount: 1, totalActionCount: 1 })
  await toggle()
  // The id makes this a change of the same completion. The list therefore still has two entries
  // afterwards, and the day goes back from 1 of 1 to 0 of 1.
  expect(lastRequest().body).toMatchObject({ patient_action_completion_id: 'given', entity_value: 'false' })
  expect(completions().map(getCompletionStatus)).toEqual([true, false])
  expect(status()).toEqual({ completedActionCount: 0, totalActionCount: 1 })
})

test('a list that was asked for before a check-off is asked for again, and keeps what only the details have', async () => {
  const recorded = [completion(10, 'true')]
  const waiting: (() => void)[] = []
  const { dispatch, getState } = start({
    'GET /api/v2/actions': async () => {
      // Copied before the wait, so that the held answer lacks whatever is recorded in the
      // meantime, like a slow response.
      const patient_actions = [answer('a', { completions: [...recorded] })]
      // Holds an answer only until the check-off is recorded. The repeated load then finds two
      // completions and is answered at once; otherwise `second` would never settle.
      if (recorded.length === 1) await new Promise<void>(resolve => waiting.push(resolve))
      return { patient_actions }
    },
    'GET /api/v2/actions/a/details': answer('a', {
      completions: [completion(2, 'true'), ...recorded],
      custom_details: { body: [] },
    }),
    'PATCH /api/v1/patients/actions/a/completions': ({ body }: RequestInit) => {
      recorded.push(JSON.parse(String(body)))
      return recorded[1]
    },
  })
  const first = dispatch(fetchThisWeeksPatientActions())
  // Gives the request time to reach the answer above, which is what fills `waiting[0]`.
  await jest.advanceTimersByTimeAsync(10)
  waiting[0]!()
  await first
  await dispatch(fetchPatientActionDetails('a'))

  const second = dispatch(fetchThisWeeksPatientActions())
  await jest.advanceTimersByTimeAsync(10)
  // Raises the change count while the second load is held. On its release, `fetchPatientActions`
  // sees the difference, drops that answer and loads again.
  await dispatch(completePatientAction('a', makeCompletion('checkmark', 'true')))
  waiting[1]!()
  await second
  const { completions, customDetails } = selectPatientActionById(getState(), 'a')!
  // The 2nd is before this week, so only the details contain it. The 10th is in both answers but
  // appears once, and the 11th comes from the check-off.
  expect(completions!.map(({ completedOnUtc }) => new Date(completedOnUtc).getDate())).toEqual([2, 10, 11])
  expect(customDetails).toEqual({ body: [] })
})

test('an action is ended with the fields that the back end takes, and a failure rejects', async () => {
  const { dispatch, getState, requests } = start({
    'GET /api/v2/actions': { patient_actions: [answer('a', { cadence: 'day', frequency: 1 })] },
  })
  await dispatch(fetchThisWeeksPatientActions())
  // The ended habit is gone although the habits can't be loaded again.
  answerWith({ 'PUT /api/v1/actions': {} })
  await dispatch(endPatientAction('a'))
  expect(selectPatientActionIdsByDateString(getState(), dayKey(Date.now()))).toEqual([])
  const put = requests.mock.calls.find(([, init]) => init?.method === 'PUT')!
  // These two fields of the answer must not be sent back. The rest returns unchanged, with the
  // current time as the end.
  const { populated_title: _, type: __, ...sent } = answer('a', { cadence: 'day', frequency: 1 })
  expect(JSON.parse(String(put[1]!.body))).toEqual({ ...sent, end_date_utc: 'Wed, 11 Mar 2026 22:30:00 GMT' })

  answerWith({ 'PUT /api/v1/actions': refusal(503, {}) })
  await expect(dispatch(endPatientAction('a'))).rejects.toThrow('could not be ended')
  // Rejects before any request, as the habit isn't in the store. The expected text is part of both
  // error messages of `endPatientAction`.
  await expect(dispatch(endPatientAction('unknown'))).rejects.toThrow('could not be ended')
})

test('a habit that is checked off while its details load stays checked off', async () => {
  const recorded: PatientActionCompletionAnswer[] = []
  const waiting: (() => void)[] = []
  const { dispatch, getState } = start({
    'GET /api/v2/actions': { patient_actions: [answer('a')] },
    'GET /api/v2/actions/a/details': async () => {
      const details = answer('a', { completions: [...recorded] })
      // The details were put together before the wait and so lack the check-off. Once something is
      // recorded, a further request isn't held.
      if (!recorded.length) await new Promise<void>(resolve => waiting.push(resolve))
      return details
    },
    'PATCH /api/v1/patients/actions/a/completions': ({ body }: RequestInit) => {
      recorded.push(JSON.parse(String(body)))
      return recorded[0]
    },
  })
  await dispatch(fetchThisWeeksPatientActions())
  // Not awaited, because it can only finish after the check-off below has released it.
  const details = dispatch(fetchPatientActionDetails('a'))
  await jest.advanceTimersByTimeAsync(10)
  await dispatch(completePatientAction('a', makeCompletion('checkmark', 'true')))
  waiting[0]!()
  await details
  expect(selectPatientActionById(getState(), 'a')!.completions).toHaveLength(1)
})

test('details that cannot be loaded say so, and nothing is asked for an unknown action', async () => {
  const { dispatch, getState, requests } = start({
    'GET /api/v2/actions': { patient_actions: [answer('a')] },
  })
  // The store has no habits yet, so 'a' is unknown here. After the load it is known, and the
  // request fails because no answer is supplied for its details.
  await dispatch(fetchPatientActionDetails('a'))
  expect(requests).not.toHaveBeenCalled()
  await dispatch(fetchThisWeeksPatientActions())
  await dispatch(fetchPatientActionDetails('a'))
  expect(getState().alerts.errors).toEqual(['Unable to load healthy habit details'])
})

test('readings on their way are counted until they fail, without changing what was read before', async () => {
  const { dispatch, getState } = start({
    'GET /api/v2/actions/biomarkers': {
      patient_actions: [answer('g', { type: 'glucose' }), answer('w', { type: 'weight' })],
    },
  })
  await dispatch(fetchBiomarkerActions())
  const before = selectBiomarkerActionsByIdMap(getState())
  const values = (id: string) =>
    selectBiomarkerActionsByIdMap(getState())[id]!.completions?.map(({ entityValue }) => entityValue)

  dispatch(addTemporaryCompletion('glucose-measurement', Date.now()))
  dispatch(bumpMeterBiomarkersTemporarily([{ reading_type: 'glucose', occurred_on: Date.now(), value: 95 }]))
  expect([values('g'), values('w')]).toEqual([['0', '95'], undefined])
  // Takes away one completion, the '95' that was added last, and leaves the '0'.
  dispatch(removeTemporaryCompletion('glucose-measurement', Date.now()))
  // The weight has no completions at all, so removing one has to do nothing rather than throw.
  dispatch(removeTemporaryCompletion('weight-measurement', Date.now()))
  expect(values('g')).toEqual(['0'])
  // The earlier state must stay as it was: a reducer that changed it in place would make
  // completions appear here.
  expect(before.g!.completions).toBeUndefined()
})

test('of three readings only the one that fails is no longer counted', async () => {
  const arrived: PatientActionAnswer['completions'] = []
  const answers: ((answer: unknown) => void)[] = []
  const { dispatch, getState } = start({
    'GET /api/v2/actions/biomarkers': () => ({
      patient_actions: [answer('w', { type: 'weight', completions: arrived })],
    }),
    'POST /api/v1/weight': ({ body }: RequestInit) => {
      const { weight, date } = JSON.parse(String(body))
      const completed_on_utc = new Date(date).toUTCString()
      // The readings are 150, 151 and 152. The back end records the first and the last as soon as
      // they are sent, before it answers, and never 151, which will be refused.
      if (weight !== '151')
        arrived.push({ ...completion(11, weight), patient_action_completion_id: weight, completed_on_utc })
      return new Promise(resolve => answers.push(resolve))
    },
  })
  const count = () => selectBiomarkerActionsByIdMap(getState()).w!.completions!.length
  await dispatch(fetchBiomarkerActions())
  for (const hour of [0, 1, 2]) {
    await dispatch(submitWeight(`${150 + hour}`, new Date(2026, 2, 11, hour)))
    // Not awaited, because the request stays open until the test answers it. The newest reading in
    // the queue is the one just submitted.
    void dispatch(sendBiometricRequest(selectQueuedBiomarkerReadings(getState()).at(-1)!))
  }
  const settle = () => jest.advanceTimersByTimeAsync(10)
  await settle()
  const counts = [count()]
  // The third has arrived too, but its answer is slow.
  for (const [index, given] of [{}, refusal(503, {})(), {}].entries()) {
    answers[index]!(given)
    await settle()
    counts.push(count())
  }
  // All three count while they are open, and still do after the success of 150. The refusal of 151
  // leaves two, and the late success of 152 must not add it a second time.
  expect(counts).toEqual([3, 3, 2, 2])
})
