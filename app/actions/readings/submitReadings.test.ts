/*
 * Submits entries as the forms do, with raw text, and checks what comes of them: an error message,
 * a queued reading with its endpoint and payload, or guidance about the value. Nothing is sent
 * here; the tests look only at the store and at the unread list. The later tests apply
 * `guidanceToRead` to that list directly, with a time of their own, so no modal has to open.
 */
import { changeUnread, getUnread } from '../../storage/unreadGuidance'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import { selectAlertSuccesses } from '../../store/slices/alerts'
import { selectQueuedBiomarkerReadings } from '../../store/slices/biometrics'
import { initialUserState } from '../../store/slices/user'
import { testStore } from '../../testing/testStore'
import { guidanceToRead } from './guidanceToRead'
import { deleteReading } from './queueReading'
import {
  submitBloodPressure,
  submitGlucose,
  submitKetones,
  submitSymptoms,
  submitWeight,
} from './submitReadings'
import { afterReading, stopWaiting } from './unreadChanges'

const HOUR = 60 * 60_000
/**
 * The unread list belongs to a person and not to a store. Tests about guidance count this up, so
 * that values of one case don't influence the next.
 */
let lastPerson = 0

/**
 * Months count from 0, so 4 is May. The time is local, and `stamp` has the offset -07:00, so these
 * expectations hold only in a time zone with that offset on this day.
 */
const date = new Date(2024, 4, 1, 8, 30)
const stamp = '2024-05-01T08:30:00-07:00'

const weight = (text: string) => submitWeight(text, date)
const glucose = (text: string) => submitGlucose(text, 'FASTING', date)
const ketones = (text: string) => submitKetones({ ketones: text, date })
const pressure = (systolic: string, diastolic: string) => submitBloodPressure(systolic, diastolic, date)
/**
 * A log without any item. The two wishes alone don't count as one, so each test adds what it
 * needs.
 */
const emptyLog: Parameters<typeof submitSymptoms>[0] = {
  symptoms: [],
  mood: undefined,
  cravings: undefined,
  hunger: undefined,
  energy: undefined,
  otherSymptoms: undefined,
  wouldLikeTroubleshooting: true,
  wouldLikeCoachFollowup: false,
  date,
}
const log = (symptoms: string[], mood?: string, otherSymptoms?: string) =>
  submitSymptoms({ ...emptyLog, symptoms, mood, otherSymptoms })

type Submission = AsyncAction<Promise<{ dismissModal: boolean }>>

const submit = async (submission: Submission) => {
  // A new store for each submission keeps the errors and the queue of one entry apart from those
  // of the others, even when several run together.
  const { dispatch, getState } = testStore()
  const { dismissModal } = await dispatch(submission)
  const { alerts } = getState()
  return { dismissModal, errors: alerts.errors, queued: selectQueuedBiomarkerReadings(getState()) }
}

// Plain conversion with `Number` would let some of these through: blanks become 0, and "1e999"
// becomes Infinity. For blood pressure, one bad field of two is enough to refuse the entry.
test.each(['', '  ', 'Infinity', '1e999', 'ten'])('"%s" is no number', async text => {
  const submissions = [weight(text), glucose(text), ketones(text), pressure('120', text)]
  expect(await Promise.all(submissions.map(submit))).toEqual(
    [
      'Please enter a valid weight',
      'Please enter a valid blood glucose reading.',
      'Please enter a valid ketones value.',
      'Please enter a valid blood pressure',
    ].map(message => ({ dismissModal: false, errors: [message], queued: [] })),
  )
})

// "10." equals a whole number but is refused for its trailing point. The 70 lacks a type and is
// just high enough to need one; a 69 of today would be saved without it.
test.each([
  [glucose('96.5'), 'Please enter a whole number in mg/dl'],
  [glucose('10.'), 'Please enter a whole number in mg/dl'],
  [submitGlucose('70', undefined, new Date()), 'Please choose a Reading Type'],
  [ketones('0.55'), 'Please enter only one decimal place, e.g. 0.5'],
  [ketones('-1'), 'Please enter valid ketones reading, i.e. a positive number.'],
  [pressure('120.5', '80'), 'Please enter a whole number'],
  [log([], undefined, ' \n'), 'Please log at least one item.'],
])('an entry is refused: %#', async (submission, message) => {
  expect(await submit(submission)).toEqual({ dismissModal: false, errors: [message], queued: [] })
})

// The payload keeps numbers as text, but tidied: " 350 " loses its blanks and "240.0" becomes
// "240". In a log, a chosen symptom becomes "1", and the mood goes into the same object.
test.each<[Submission, endpoint: string, payload: object]>([
  [weight('50.1'), '/api/v1/weight', { weight: '50.1' }],
  [glucose('600'), '/api/v2/glucose', { glucose: '600', measurement_time: 'FASTING' }],
  [ketones('0'), '/api/v2/ketones', { ketones: '0' }],
  [
    pressure(' 350 ', '240.0'),
    '/api/v1/blood-pressure',
    { blood_pressure_top: '350', blood_pressure_bottom: '240' },
  ],
  [
    log(['nausea'], '4'),
    '/api/v1/daily_log',
    {
      symptoms: { nausea: '1', mood: '4' },
      wouldLikeTroubleshooting: true,
      wouldLikeCoachFollowup: false,
    },
  ],
  [log([], undefined, 'Tired'), '/api/v1/daily_log', { symptoms: {}, other_symptoms: 'Tired' }],
  [
    submitSymptoms({
      ...emptyLog,
      mood: '1',
      cravings: '2',
      hunger: '3',
      energy: '4',
      wouldLikeTroubleshooting: false,
      wouldLikeCoachFollowup: true,
    }),
    '/api/v1/daily_log',
    {
      symptoms: { mood: '1', cravings: '2', hunger: '3', energy: '4' },
      wouldLikeTroubleshooting: false,
      wouldLikeCoachFollowup: true,
    },
  ],
])('an entry is queued: %#', async (submission, endpoint, payload) => {
  const { dismissModal, errors, queued } = await submit(submission)
  expect([dismissModal, errors]).toEqual([true, []])
  // `toMatchObject` ignores further fields, so a row names only the part of the payload that it is
  // about.
  expect(queued).toMatchObject([{ endpoint, status: 'QUEUED', payload: { ...payload, date: stamp } }])
})

test('readings that are entered in the same millisecond are all queued', async () => {
  const { dispatch, getState } = testStore()
  // The id comes from the clock. With the clock standing still at 1000, each further reading has
  // to take the next free number, or it would share an id with the one before.
  jest.spyOn(Date, 'now').mockReturnValue(1000)
  for (const text of ['150', '151', '152']) await dispatch(weight(text))
  expect(selectQueuedBiomarkerReadings(getState()).map(({ id }) => id)).toEqual(['1000', '1001', '1002'])
})

test('that an earlier reading was sent is no longer told once another of its kind is on its way', async () => {
  const { dispatch, getState } = testStore()
  for (const kind of ['Weight', 'Glucose', 'Weight'])
    dispatch(alertSuccess(`${kind} submitted successfully.`))
  // A refused entry is not on its way, so all three messages stay. The valid one then removes both
  // messages about weight, but not the one about glucose.
  await dispatch(weight(''))
  expect(selectAlertSuccesses(getState())).toHaveLength(3)
  await dispatch(weight('150'))
  expect(selectAlertSuccesses(getState())).toEqual(['Glucose submitted successfully.'])
})

test('dangerous glucose of today is saved without its type, and what is refused says at once what to do', async () => {
  const enter = async (text: string, type?: 'FASTING', hoursAgo = 0) => {
    const store = testStore({ user: { ...initialUserState, userId: ++lastPerson } })
    await store.dispatch(submitGlucose(text, type, new Date(Date.now() - hoursAgo * HOUR)))
    const [reading] = selectQueuedBiomarkerReadings(store.getState())
    const toRead = guidanceToRead(getUnread(lastPerson), { now: Date.now() })
    // A queued reading yields its type. If the entry was refused, the values with guidance are
    // returned instead, so an empty array means refused and without guidance.
    return reading?.payload.measurement_time ?? toRead.map(({ value }) => value?.value)
  }
  // The limits are exclusive: 69 and 401 are saved as `BEFORE_MEAL`, while 70 and 400 are refused
  // without a type. So is a 69 from 25 hours ago.
  expect(await enter('69')).toBe('BEFORE_MEAL')
  expect(await enter('401')).toBe('BEFORE_MEAL')
  expect(await enter('69', 'FASTING')).toBe('FASTING')
  expect(await enter('69', undefined, 25)).toEqual([])
  expect(await enter('70')).toEqual([])
  expect(await enter('400')).toEqual([])
  // Typed for "LO" and "HI".
  expect(await enter('5', 'FASTING')).toEqual([5])
  expect(await enter('999')).toEqual([999])
  // By a slip into a field that wasn't empty. This 48 may be a 480.
  expect(await enter('1804', 'FASTING')).toEqual([])
  expect(await enter('48.', 'FASTING')).toEqual([])
})

// `opened` and `taken` are hours before the second entry, and `clockBack` is how far the clock was
// set back after the first. In the first two rows, the low value is dated five hours before the
// 130. It still counts as the latest if the form was opened at that time, but not if the time was
// chosen in a form opened just now.
test.each([
  ['that was opened before it, six hours ago', { opened: 6, taken: 6, clockBack: 0 }, true],
  // As when somebody copies their notes.
  ['with an earlier time that was chosen', { opened: 0, taken: 6, clockBack: 0 }, false],
  ['after the clock of the phone was set back', { opened: 0, taken: 0, clockBack: 6 }, true],
])(
  '45, with or without a type, or 0 for "LO", in a form %s, an hour after 130',
  async (_name, { opened, taken, clockBack }, isGuided) => {
    let person = 0
    const submitAt = async (now: number, glucoseText: string, takenAt: number, openedAt: number) => {
      const clock = jest.spyOn(Date, 'now').mockReturnValue(now)
      const { dispatch } = testStore({ user: { ...initialUserState, userId: person } })
      // 46 stands for the entry without a type, while 45 and 0 have one.
      const type = glucoseText === '46' ? undefined : 'FASTING'
      await dispatch(submitGlucose(glucoseText, type, new Date(takenAt), openedAt))
      clock.mockRestore()
      const unread = getUnread(person)
      // `stopWaiting` is applied only to what is read here, as if the time for an answer had run
      // out. The stored list keeps waiting.
      return guidanceToRead(stopWaiting(unread.values)(unread), { now }).map(({ value }) => value?.value)
    }
    const start = Date.now()
    // With `clockBack` 6 this is five hours before `start`, so the 130 seems to lie in the future
    // although it was entered first.
    const now = start + (1 - clockBack) * HOUR
    for (const typed of ['45', '46', '0']) {
      // Each typed value starts with a new person and a 130 of their own, so an earlier low value
      // can't be what is found.
      person = ++lastPerson
      expect(await submitAt(start, '130', start, start)).toEqual([])
      const toRead = await submitAt(now, typed, now - taken * HOUR, now - opened * HOUR)
      expect(toRead).toEqual(isGuided ? [Number(typed)] : [])
    }
  },
)

test('nobody is told what to do about a value that was deleted', async () => {
  const person = ++lastPerson
  const store = testStore({ user: { ...initialUserState, userId: person } })
  await store.dispatch(submitGlucose('520', 'FASTING', new Date()))
  // Ends the wait for an answer in the stored list, so that the 520 is on it before the deletion.
  // Otherwise the empty result at the end would prove nothing.
  changeUnread(person, stopWaiting(getUnread(person).values))
  const toRead = () => guidanceToRead(getUnread(person), { now: Date.now() }).map(({ value }) => value?.value)
  expect(toRead()).toEqual([520])
  store.dispatch(deleteReading(selectQueuedBiomarkerReadings(store.getState())[0]!))
  expect(toRead()).toEqual([])
})

test('999 for "HI", measured again after 15 minutes in the form that is still open, says what to do again', async () => {
  const person = ++lastPerson
  const store = testStore({ user: { ...initialUserState, userId: person } })
  const start = Date.now()
  jest.useFakeTimers()
  const toReadAfter = async (minutes: number) => {
    // Moves the clock without running timers, so only the time of the entry differs between the
    // calls. The date and the opening of the form stay at `start`.
    jest.setSystemTime(start + minutes * 60_000)
    await store.dispatch(submitGlucose('999', undefined, new Date(start), start))
    const [window] = guidanceToRead(getUnread(person), { now: Date.now() })
    // Marks the guidance as read, as closing its modal does. The same 999 a minute later then
    // counts as known, while after 15 minutes it counts as a new measurement.
    if (window) changeUnread(person, afterReading(window))
    return window?.value?.value
  }
  expect(await toReadAfter(0)).toBe(999)
  expect(await toReadAfter(1)).toBeUndefined()
  expect(await toReadAfter(15)).toBe(999)
  jest.useRealTimers()
})
