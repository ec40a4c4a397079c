/*
 * Checks how the time of a reading decides what is sent, what counts for an action and what the
 * patient sees. The first tests follow a chosen time through the store to the request, and put the
 * rule for due readings to a table of cases. The others render the section or a single notice and
 * let a faked clock run, past midnight for example. Dates without an offset are read in the
 * current time zone, so zone and clock have to be set before a test creates any.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { DoublePressShield } from '@zelto/platform/navigation/DoublePressShield'
import { formatDate } from '@zelto/utils/dates'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type PatientActionAnswer, type PatientActionCompletionAnswer } from '@zelto/wire/patientActions'
import { AccessibilityInfo } from 'react-native'
import { fetchBiomarkerActions } from '../../../actions/fetchBiomarkerActions'
import { sendBiometricRequest } from '../../../actions/readings/sendBiometricRequest'
import { submitGlucose } from '../../../actions/readings/submitReadings'
import { changeDate } from '../../../components/inputs/changeDate'
import { navigateTo } from '../../../navigation/router'
import { ADD_GLUCOSE_ID } from '../../../navigation/screenIds'
import { updateQueuedBiometricReading } from '../../../store/creators/biometrics'
import { type PatientAction } from '../../../store/patientAction'
import { selectBiomarkerActionsByIdMap } from '../../../store/slices/biomarkerActions'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import { answerWith } from '../../../testing/answers'
import { renderScreen } from '../../../testing/renderScreen'
import { testStore } from '../../../testing/testStore'
import { type TodayPage } from '../usePage'
import { BiomarkerSaveErrorCallout } from './BiomarkerSaveErrorCallout'
import { countReadings, isDueToday } from './countReadings'
import { TDFBiomarkers } from './TDFBiomarkers'

jest.mock('../../../navigation/router')

// The tests fake the clock, and without this a faked one would stay in place for the next test.
afterEach(() => jest.useRealTimers())

/**
 * The cadence is also the id, so that a test can take the actions `day` and `week` by name from
 * the map of actions by id. With a frequency of 1, a single reading completes the period.
 */
const glucoseOnceA = (cadence: 'day' | 'week'): PatientActionAnswer => ({
  patient_action_id: cadence,
  zelto_id: 'z',
  action_template_id: 't',
  title: '',
  populated_title: '',
  type: 'glucose',
  cadence,
  frequency: 1,
  start_date_utc: new Date(2026, 0, 1).toUTCString(),
  created_on_utc: '',
  updated_on_utc: '',
})

/** The person chooses the day first, and then the time. */
const choose = (text: string) => {
  // The text has no offset, so it means local time in the zone that the test has set. A time that
  // the clocks skip moves forward: 2:10 becomes 3:10 on March 8 in Los Angeles.
  const picked = new Date(text)
  const now = new Date()
  const bounds = { maximumDate: now }
  // Both steps have the present as their limit. On January 5 at 9:05, a choice of January 6 at
  // 8:00 is first held back to January 5, and the second step then sets 8:00 on that day.
  return changeDate(changeDate(now, { date: picked }, bounds), { time: picked }, bounds)
}

/**
 * Two zones change their clocks, in opposite seasons, and the third is half an hour off the full
 * hours of UTC.
 */
const LA = 'America/Los_Angeles'
const KOLKATA = 'Asia/Kolkata'
const AUCKLAND = 'Pacific/Auckland'

// An hour that occurs twice is the hard case. On November 1 at 1:15, after the change, 1:05 means
// the second one (-08:00). The second 1:45 is still to come, so 1:45 means the first one (-07:00).
test.each([
  // Zone, now, the time that is chosen, what is sent, and how often it counts for today and for this week.
  // Clocks go forward on Sunday, March 8, at 2:00, and back on Sunday, November 1, at 2:00.
  [LA, '2026-03-08T00:05-08:00', '2026-03-07T23:55', '2026-03-07T23:55:00-08:00', 0, 0],
  [LA, '2026-03-08T23:55-07:00', '2026-03-08T00:05', '2026-03-08T00:05:00-08:00', 1, 1],
  [LA, '2026-03-08T03:20-07:00', '2026-03-08T02:10', '2026-03-08T03:10:00-07:00', 1, 1],
  [LA, '2026-11-01T01:15-08:00', '2026-11-01T01:05', '2026-11-01T01:05:00-08:00', 1, 1],
  [LA, '2026-11-01T01:15-08:00', '2026-11-01T01:45', '2026-11-01T01:45:00-07:00', 1, 1],
  [LA, '2026-11-07T23:55-08:00', '2026-11-01T00:05', '2026-11-01T00:05:00-07:00', 0, 1],
  // Until 5:30 it is still the day before in UTC.
  [KOLKATA, '2026-01-04T00:05+05:30', '2026-01-03T23:55', '2026-01-03T23:55:00+05:30', 0, 0],
  [KOLKATA, '2026-01-04T05:35+05:30', '2026-01-04T05:25', '2026-01-04T05:25:00+05:30', 1, 1],
  [KOLKATA, '2026-01-05T09:05:30+05:30', '2026-01-06T08:00', '2026-01-05T08:00:00+05:30', 1, 1],
  // Clocks go back on Sunday, April 5, at 3:00, and forward on Sunday, September 27, at 2:00.
  [AUCKLAND, '2026-04-05T02:30:20+13:00', '2026-04-05T02:45', '2026-04-05T02:30:20+13:00', 1, 1],
  [AUCKLAND, '2026-04-05T23:55+12:00', '2026-04-05T00:05', '2026-04-05T00:05:00+13:00', 1, 1],
  [AUCKLAND, '2026-09-28T00:05+13:00', '2026-09-27T23:55', '2026-09-27T23:55:00+13:00', 0, 1],
])('in %s at %s, a reading of %s', async (zone, now, chosen, sent, today, thisWeek) => {
  setTimeZone(zone)
  // These two stay real, so that awaited work can go on although nothing advances the clock.
  jest.useFakeTimers({ now: new Date(now), doNotFake: ['nextTick', 'queueMicrotask'] })
  const { dispatch, getState } = testStore()
  const onItsWay = jest.fn()
  const requests = answerWith({
    'GET /api/v2/actions/biomarkers': { patient_actions: [glucoseOnceA('day'), glucoseOnceA('week')] },
    'POST /api/v2/glucose': ({ body }: RequestInit) => {
      // Counts while the request is still being answered, so the expected 1 shows that a reading
      // counts before the back end has confirmed it.
      const { day, week } = selectBiomarkerActionsByIdMap(getState())
      onItsWay(JSON.parse(String(body)).date, countReadings(day!), countReadings(week!))
      return {}
    },
  })

  await dispatch(fetchBiomarkerActions())
  const { searchParams } = new URL(String(requests.mock.lastCall![0]))
  // The request asks for the whole local week, from Sunday to Saturday, also when a change of the
  // clocks makes that week an hour shorter or longer.
  const week = ['after', 'before'].map(name => new Date(searchParams.get(name)!))
  expect(week.map(time => formatDate(time, 'EEE HH:mm:ss'))).toEqual(['Sun 00:00:00', 'Sat 23:59:59'])

  await dispatch(submitGlucose('96', 'FASTING', choose(chosen)))
  await dispatch(sendBiometricRequest(selectQueuedBiomarkerReadings(getState())[0]!))
  // Comparing the complete list of calls also shows that the reading was sent exactly once.
  expect(onItsWay.mock.calls).toEqual([[sent, today, thisWeek]])
})

// The last two rows fail for different reasons: one reading today is enough for a weekly action,
// and three earlier in the week have already reached its frequency.
test.each([
  // Times a day or a week, the days of the week on which it was taken, how many of today aren't sent yet.
  [1, 'day', [3], 0, true],
  [1, 'day', [4], 0, false],
  [1, 'day', [], 1, false],
  [3, 'day', [4, 4], 0, true],
  [3, 'week', [3], 0, true],
  [3, 'week', [4], 0, false],
  [3, 'week', [1, 2, 3], 0, false],
] as const)('%ix/%s with readings on %j and %i unsent: due on day 4 is %s', (...row) => {
  const [frequency, cadence, days, unsent, isDue] = row
  // January 4, 2026, is a Sunday and stands for day 0, so day 4 is Thursday, January 8, the day on
  // which the check is made.
  const completions = days.map(day => ({ completedOnUtc: new Date(2026, 0, 4 + day, 9).toUTCString() }))
  const action = { frequency, cadence, completions } as unknown as PatientAction
  expect(isDueToday(action, +new Date(2026, 0, 8, 20), unsent)).toBe(isDue)
})

// The first four rows differ only in the present hour. In the last one the hour would do, but the
// latest value was taken at 17:00, so the form opens without a type.
test.each([
  [1, 7, undefined],
  [2, 7, 'FASTING'],
  [11, 7, 'FASTING'],
  [12, 7, undefined],
  // This patient works at night.
  [7, 17, undefined],
])(
  'at %i:30, after a fasting value of %i:00 on the day before, the tile for the next one opens a form with the type %s',
  async (hour, hourBefore, measurementTime) => {
    jest.useFakeTimers({ now: new Date(2026, 2, 11, hour, 30) })
    // The older value is from noon, which would rule out fasting if it were the latest. So the
    // rows with `FASTING` also show that only the latest value decides.
    const fastingValues = [new Date(2026, 2, 9, 12), new Date(2026, 2, 10, hourBefore)]
    const completions = fastingValues.map(time => ({ completed_on_utc: time.toUTCString() }))
    const action = { ...glucoseOnceA('day'), type: 'fasting blood glucose', completions }
    renderScreen(
      <TDFBiomarkers page={{} as TodayPage} allLoaded lastRefreshedAt={0} doneLoading={() => {}} />,
      { answers: { 'GET /api/v2/actions/biomarkers': { patient_actions: [action] } } },
    )
    // There is no tile to press until the actions have arrived.
    await act(() => jest.advanceTimersByTimeAsync(1000))
    fireEvent.press(screen.getByRole('button', { name: /0 of 1/ }))
    expect(navigateTo).toHaveBeenLastCalledWith({ id: ADD_GLUCOSE_ID, passProps: { measurementTime } })
  },
)

// Both requests get the same answer, so the count can only fall because the section has moved on
// to the new day.
test('at midnight the readings of the day before no longer count', async () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 11, 23, 59) })
  const noon = { completed_on_utc: new Date(2026, 2, 11, 12).toUTCString() } as PatientActionCompletionAnswer
  const { requests } = renderScreen(
    <TDFBiomarkers page={{} as TodayPage} allLoaded lastRefreshedAt={0} doneLoading={() => {}} />,
    {
      answers: {
        'GET /api/v2/actions/biomarkers': {
          patient_actions: [{ ...glucoseOnceA('day'), completions: [noon] }],
        },
      },
    },
  )
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  await wait(1000)
  screen.getByRole('button', { name: /1 of 1/ })
  // The clock goes from 23:59:01 to 00:00:01.
  await wait(60_000)
  screen.getByRole('button', { name: /0 of 1/ })
  expect(requests).toHaveBeenCalledTimes(2)
})

test('a reading that failed is never ahead of now when the clock was set back, and grows older in silence', async () => {
  jest.useFakeTimers()
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear()
  const { dispatch, getState } = testStore()
  // A time 90 seconds ahead has the same effect as a clock that was set back after the reading.
  await dispatch(submitGlucose('96', 'FASTING', new Date(Date.now() + 90_000)))
  renderScreen(<BiomarkerSaveErrorCallout reading={selectQueuedBiomarkerReadings(getState())[0]!} />)
  expect(screen.getByText('Blood Glucose 96 · less than a minute ago')).toBeTruthy()
  // Five minutes later the reading is three and a half minutes old, which is rounded to 4.
  act(() => jest.advanceTimersByTime(5 * 60_000))
  expect(screen.getByText('Blood Glucose 96 · 4 minutes ago')).toBeTruthy()
  // A single announcement, without the age, although the visible text has changed in the meantime.
  expect(announce.mock.calls).toEqual([
    ["The last reading couldn't be uploaded\nBlood Glucose 96", { queue: true }],
  ])
})

test('for a second the notices about failed readings take no press that was meant for what they have moved', async () => {
  jest.useFakeTimers()
  const { store } = renderScreen(
    <TDFBiomarkers page={{} as TodayPage} allLoaded lastRefreshedAt={0} doneLoading={() => {}} />,
  )
  const isShieldedAfter = (ms: number) => {
    act(() => jest.advanceTimersByTime(ms))
    // The shield has children only while it holds back presses.
    return screen.UNSAFE_getByType(DoublePressShield).children.length > 0
  }
  // The second round matters most: the shield has already gone down once, and has to come up again
  // when the number of notices goes from 1 to 2.
  for (const index of [0, 1]) {
    await act(() => store.dispatch(submitGlucose('96', 'FASTING', new Date())))
    const reading = selectQueuedBiomarkerReadings(store.getState())[index]!
    // The notice appears with this change of status. `void` keeps the result of `dispatch` from
    // `act`, which would treat a promise as something to wait for.
    act(() => void store.dispatch(updateQueuedBiometricReading({ ...reading, status: 'WAITING' })))
    // The calls run from left to right and their times add up, so the second one looks exactly
    // 1000 ms after the notice came.
    expect([isShieldedAfter(900), isShieldedAfter(100)]).toEqual([true, false])
  }
  // Deleting changes the number as well, from 2 to 1, and the remaining notice may have moved
  // under the finger.
  fireEvent.press(screen.getAllByText('Delete')[0]!)
  expect(isShieldedAfter(900)).toBe(true)
})
