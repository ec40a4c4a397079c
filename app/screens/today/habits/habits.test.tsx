/*
 * Renders the habit list or the details screen with canned answers, then checks what is drawn,
 * which requests go out and which errors reach the store. `habit` and `doneOn` build the server's
 * side of the data, `show` renders the list and waits for it to settle, and `openLinked` renders
 * the details alone. The clock stands at March 11, 2026, and the expected weeks and durations are
 * counted from there. The tables at the end need no screen: they hand parsed habits straight to
 * `describeTarget` and `getCustomButton`.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native'
import * as confettiOverlay from '@zelto/components/progress/ConfettiOverlay'
import * as menuItem from '@zelto/components/rows/MenuItem'
import { intlFormatMessage } from '@zelto/utils/messages'
import { setTimeZone } from '@zelto/utils/testing/setTimeZone'
import { type PatientActionAnswer, type PatientActionCompletionAnswer } from '@zelto/wire/patientActions'
import { Animated, AppState, type AppStateStatus } from 'react-native'
import * as todayStack from '../../../navigation/todayStack'
import { loadPatientActionsSuccess } from '../../../store/creators/patientActions'
import { parsePatientActionJSON } from '../../../store/patientAction'
import { refusal } from '../../../testing/answers'
import { renderScreen } from '../../../testing/renderScreen'
import { settle } from '../../../testing/settle'
import { type TodayPage } from '../usePage'
import { ActionList } from './ActionList'
import ActionDetailsScreen from './details/ActionDetailsScreen'
import { describeTarget } from './details/ActionTarget'
import { getCustomButton } from './details/openCustomDestination'

jest.mock('@zelto/platform/dialogs')

// A Wednesday. Only the date stands still.
const NOW = new Date(2026, 2, 11, 15, 30)
// `setTimeout` and the others listed stay real, so waiting takes real time while `Date.now()`
// remains at 15:30 until a test moves it.
beforeEach(() =>
  jest.useFakeTimers({
    now: NOW,
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate', 'setInterval', 'setTimeout', 'performance'],
  }),
)
afterEach(() => {
  jest.useRealTimers()
  // Empties the recorded calls but keeps the spies themselves, so the spy on the confetti, which
  // is set up once for all tests, starts each test with no draws.
  jest.clearAllMocks()
})

/**
 * Takes a day of March 2026. Noon is far enough from midnight that moving a few hours to another
 * time zone leaves the record on the same day.
 */
const doneOn = (day: number): PatientActionCompletionAnswer => ({
  patient_action_completion_id: `on ${day}`,
  entity_type: 'checkmark',
  entity_value: 'true',
  completed_on_utc: new Date(2026, 2, day, 12).toUTCString(),
  user_timezone: 'America/Los_Angeles',
})

/**
 * A Wednesday, exactly 14 days before `NOW`. Counted from Mondays, the two dates touch three
 * weeks: those of February 23, March 2 and March 9.
 */
const BEGAN = new Date(2026, 1, 25).toUTCString()

/**
 * The title serves as the id too, so titles must differ within a test, and `completionsOf` can
 * build a request's path from one. `own` is spread last and so wins over the defaults.
 */
const habit = (title: string, own: Partial<PatientActionAnswer> = {}): PatientActionAnswer => ({
  patient_action_id: title,
  zelto_id: 'z',
  action_template_id: 't',
  title,
  populated_title: title,
  type: 'checkmark',
  start_date_utc: BEGAN,
  is_recurring: true,
  completions: [],
  created_on_utc: '',
  updated_on_utc: '',
  ...own,
})

const completionsOf = (title: string) => `PATCH /api/v1/patients/actions/${title}/completions`
/**
 * Echoes the completion that was sent, but with the id 'given' in place of any id it had. A later
 * request that carries 'given' must therefore have used this answer.
 */
const accept = ({ body }: RequestInit) => ({
  ...JSON.parse(String(body)),
  patient_action_completion_id: 'given',
})

/**
 * Only these two fields exist when the tests run. The cast hides that from the type checker, so
 * code that starts to read another field of the page gets undefined here.
 */
const page = {
  scrollPosition: new Animated.Value(0),
  habitsRef: { current: null },
} as Partial<TodayPage> as TodayPage

/**
 * The list is answered from the `habits` array itself at the time of each request, so a test can
 * change an element and the next load returns the new one.
 */
const show = async (habits: PatientActionAnswer[], answers: Record<string, unknown> = {}) => {
  const shown = renderScreen(
    <ActionList page={page} allLoaded lastRefreshedAt={Date.now()} doneLoading={() => {}} />,
    { answers: { 'GET /api/v2/actions': () => ({ patient_actions: habits }), ...answers } },
  )
  await settle()
  return shown
}
const press = (title: string) => fireEvent.press(screen.getByRole('checkbox', { name: title }))
/** In a test the confetti has gone as soon as it was drawn. */
const overlay = jest.spyOn(confettiOverlay, 'ConfettiOverlay')
/**
 * Looks at every draw recorded since the test began, not at what is on the screen now.
 */
const hadConfetti = () => overlay.mock.calls.some(([{ isVisible }]) => isVisible)

test('habits that are done once come first, without a checkbox, and new ones say so', async () => {
  // Walk began on Sunday at 23:00 and Drink an hour later, at midnight on Monday, so only Drink is
  // new in a week that starts on Monday. The signs in its title would break the text if it were
  // read as a message with tags and placeholders.
  await show([
    habit('Walk', { start_date_utc: new Date(2026, 2, 8, 23).toUTCString() }),
    habit('Order', { is_recurring: false }),
    habit('Drink <2 {glasses}', { start_date_utc: new Date(2026, 2, 9).toUTCString() }),
  ])
  const rows = screen.getAllByText(/Walk|Order|Drink/)
  expect(rows.map(({ children }) => children.join(''))).toEqual(['Order', 'Walk', 'Drink <2 {glasses}'])
  expect(screen.getAllByRole('checkbox')).toHaveLength(2)
  expect(screen.getAllByText('New this week')).toHaveLength(1)
})

test('a completion without a value leaves its habit open, and all habits on show', async () => {
  const unclear = { ...doneOn(11), entity_value: null } as unknown as PatientActionCompletionAnswer
  // The capital letter is deliberate test data: 'True' has to count as done just like 'true'.
  const done = { ...doneOn(11), entity_value: 'True' }
  await show([habit('Walk', { completions: [unclear] }), habit('Drink', { completions: [done] })])
  expect(screen.getByRole('checkbox', { name: 'Walk' })).not.toBeChecked()
  expect(screen.getByRole('checkbox', { name: 'Drink' })).toBeChecked()
})

test('a check-off draws only its own row, and the last one of the day brings confetti', async () => {
  const habits = [habit('Walk'), habit('Drink'), habit('Rest', { completions: [doneOn(11)] })]
  const answers = { [completionsOf('Walk')]: accept, [completionsOf('Drink')]: accept }
  const { requests } = await show(habits, answers)
  // Set up after the first load, so the initial draws of all three rows are not in its record.
  const row = jest.spyOn(menuItem, 'MenuItem')
  press('Walk')
  press('Walk')
  // The load that follows the check-off has to report Walk as done. Otherwise the answer would
  // open the habit again, and the late press below would be a new check-off.
  habits[0] = habit('Walk', { completions: [doneOn(11)] })
  await settle(200)
  // The second press of a slow double one, after a quick answer.
  press('Walk')
  await settle()
  expect(new Set(row.mock.calls.map(([{ title }]) => title))).toEqual(new Set(['Walk']))
  // The first load, one check-off for all three presses, and the load after it.
  expect(requests.mock.calls.map(([, init]) => init?.method ?? 'GET')).toEqual(['GET', 'PATCH', 'GET'])
  expect(hadConfetti()).toBe(false)

  // Rest came completed and Walk is done by now, so this is the last open habit of the three.
  press('Drink')
  await waitFor(() => expect(hadConfetti()).toBe(true))
})

test.each([
  ['no answer', undefined],
  ['a refusal that has a dialog elsewhere', refusal(500, {})],
])('a check-off that gets %s shows one alert, and no confetti', async (_name, answer) => {
  const { store, requests } = await show([habit('Walk')], { [completionsOf('Walk')]: answer })
  press('Walk')
  await settle(200)
  expect(store.getState().alerts.errors).toEqual([
    'Sorry, an unexpected error occurred. Please try again later.',
  ])
  expect(screen.getByRole('checkbox')).not.toBeChecked()
  // A second load could fail as well, and show a dialog.
  expect(requests).toHaveBeenCalledTimes(2)
  expect(hadConfetti()).toBe(false)
})

test('a habit that is marked as complete during its check-off keeps one completion for the day', async () => {
  // The details don't open. The spy only captures the props, from which the test takes the handler
  // that the details would call.
  const openDetails = jest.spyOn(todayStack, 'navigateToActionDetailsScreen').mockResolvedValue('')
  const { requests } = await show([habit('Walk')], { [completionsOf('Walk')]: accept })
  press('Walk')
  fireEvent.press(screen.getByText('Walk'))
  const { handleMarkAsCompleted } = openDetails.mock.lastCall![0] as { handleMarkAsCompleted: () => void }
  // Nothing has been awaited since the press on the checkbox, so the first request is still
  // without its answer.
  act(handleMarkAsCompleted)
  await settle(200)
  const sent = requests.mock.calls.filter(([, init]) => init?.method === 'PATCH')
  // The first request creates the completion and has no id yet. The second carries the id from the
  // first answer, which shows that it waited for it and changes the same completion instead of
  // adding one.
  expect(sent.map(([, init]) => JSON.parse(String(init!.body)).patient_action_completion_id)).toEqual([
    undefined,
    'given',
  ])
})

test('at midnight the marks of the day before are gone, and the new day is loaded', async () => {
  // This is 300 ms before midnight. The faked date doesn't advance by itself, so the test moves it
  // to March 12 by hand and then waits 400 ms of real time, longer than what was left of the day.
  jest.setSystemTime(new Date(2026, 2, 11, 23, 59, 59, 700))
  const { requests } = await show([habit('Walk', { completions: [doneOn(11)] })])
  expect(screen.getByRole('checkbox')).toBeChecked()
  jest.setSystemTime(new Date(2026, 2, 12))
  await settle(400)
  expect(screen.getByRole('checkbox')).not.toBeChecked()
  expect(requests).toHaveBeenCalledTimes(2)
})

test('each return to the app looks at the day anew, and after a flight without a line its habits are still there', async () => {
  const listeners: ((state: AppStateStatus) => void)[] = []
  // Collects the listeners so that `comeBack` can call them with 'active', as if the app had
  // returned to the foreground.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener)
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>
  })
  const { requests } = await show([habit('Walk', { completions: [doneOn(11)] })])
  const comeBack = async () => {
    act(() => listeners.forEach(listener => listener('active')))
    await settle()
  }
  // From here on all requests fail. The first return is still on March 11, so the loaded habits
  // stay; the second is on March 12, for which nothing was ever loaded, so the error text appears.
  requests.mockRejectedValue(new TypeError('Network request failed'))
  setTimeZone('America/New_York')
  await comeBack()
  expect(requests).toHaveBeenCalledTimes(2)
  expect(screen.getByRole('checkbox')).toBeChecked()

  jest.setSystemTime(new Date(2026, 2, 12, 8))
  await comeBack()
  expect(screen.getByText('We couldn’t get your habits')).toBeTruthy()
})

test.each([
  ['began', {}],
  ['was made, if nothing says when it began', { start_date_utc: null, created_on_utc: BEGAN }],
])('the details show the weeks since the habit %s', async (_name, own) => {
  // March 9 and 10 are the Monday and Tuesday of the current week. March 1 is a Sunday and so
  // closes the week of February 23, whose label starts on the 25th, when the habit began.
  const answer = habit('Walk', {
    ...own,
    cadence: 'week',
    frequency: 2,
    completions: [doneOn(9), doneOn(10), doneOn(1)],
  })
  const { store } = renderScreen(
    <ActionDetailsScreen componentId="/action_details" patientActionId="Walk" />,
    { answers: { 'GET /api/v2/actions/Walk/details': answer } },
  )
  const day = { after: NOW.toISOString(), before: NOW.toISOString() }
  // Puts the habit into the store by hand, because the answers above include no list of habits.
  await act(async () => void store.dispatch(loadPatientActionsSuccess([parsePatientActionJSON(answer)], day)))
  await settle()
  expect(screen.getByText("You're currently on the 3rd week of this habit.")).toBeTruthy()
  expect(screen.getAllByTestId('habit-week').map(week => week.props['aria-label'])).toEqual([
    'This Week: 2 days completed',
    'Last Week: 0 days completed',
    'Feb 25-1: 1 day completed',
  ])
})

const DETAILS = 'GET /api/v2/actions/Walk/details'
const openLinked = (answers: Record<string, unknown>) =>
  renderScreen(<ActionDetailsScreen componentId="/action_details" patientActionId="Walk" />, { answers })

test('a habit that a link leads to comes with its instructions, and is marked as complete once', async () => {
  const done = habit('Walk', { completions: [doneOn(11)] })
  const custom_details = { body: [{ heading: null, contents: ['Take the stairs.'] }] }
  const { requests, store } = openLinked({
    'GET /api/v2/actions': { patient_actions: [done] },
    [DETAILS]: { ...done, custom_details },
    [completionsOf('Walk')]: accept,
  })
  expect(await screen.findByText('Take the stairs.')).toBeTruthy()
  const complete = screen.getByText('Mark as complete')
  fireEvent.press(complete)
  fireEvent.press(complete)
  await settle()
  const sent = requests.mock.calls.filter(([, init]) => init?.method === 'PATCH')
  // The habit was complete already, and stays so.
  expect(sent.map(([, init]) => JSON.parse(String(init!.body)))).toMatchObject([
    { patient_action_completion_id: 'on 11', entity_value: 'true' },
  ])
  expect(store.getState().alerts.errors).toEqual([])
})

test.each([
  ['that is not there', { 'GET /api/v2/actions': { patient_actions: [habit('Drink')] } }],
  ['over a lost line', {}],
])('a link to a habit %s says so', async (_name, answers) => {
  const { store } = openLinked(answers)
  await waitFor(() =>
    expect(store.getState().alerts.errors).toEqual(['Unable to load healthy habit details']),
  )
})

const MASTER = 'Master this habit by completing it'
// The habit begins on February 25. An end two days later is 0 calendar weeks away, which is raised
// to 1, and March 25 gives 4. The completion on March 9 reaches a weekly target of 1, but leaves
// the daily one in the last row unpraised, as only weekly targets can be reached.
test.each<[string, Partial<PatientActionAnswer>]>([
  [MASTER, {}],
  [`${MASTER} at least 2x weekly`, { cadence: 'week', frequency: 2 }],
  [`${MASTER} at least 3x weekly for 1 week`, { cadence: 'week', frequency: 3, end_date_utc: '2026-02-27' }],
  [`${MASTER} at least 3x weekly for 4 weeks`, { cadence: 'week', frequency: 3, end_date_utc: '2026-03-25' }],
  [
    `${MASTER} at least 1x daily for 14 days`,
    { cadence: 'day', frequency: 1, end_date_utc: '2026-03-11T08:00Z' },
  ],
  [
    "Nice work! You've hit this habit's target for the week. Continue to master this habit by completing it at least 1x weekly",
    { cadence: 'week', frequency: 1, completions: [{ ...doneOn(9), entity_value: 'True' }] },
  ],
  [`${MASTER} at least 1x daily`, { cadence: 'day', frequency: 1, completions: [doneOn(9)] }],
])('the target reads "%s"', (text, own) => {
  // Without further arguments the language is 'en' and today comes from the faked clock, so the
  // current week is March 9 to 15.
  const parts = describeTarget(parsePatientActionJSON(habit('Walk', own)))
  expect(parts.map(([message, values]) => intlFormatMessage(message, values)).join('')).toBe(text)
})

const resource = { action_template_id: '', id: '', resource_uri: '/weight' }
test.each<[string | undefined, string, string, PatientActionAnswer['linked_resource']]>([
  ['/today', 'checkmark', 'link', resource],
  ['/weight', 'checkmark', 'resource', resource],
  ['/weight', 'questionnaire', 'link', resource],
  [undefined, 'questionnaire', 'link', null],
  [undefined, 'checkmark', 'resource', null],
])('the own button leads to %s for a %s with a %s', (destination, type, kind, linked_resource) => {
  // The button has a path in every row, so the rows with a questionnaire show that it is ignored
  // there, even if no resource is linked and the result is undefined.
  const custom_details = { primaryButton: { label: 'Go', type: kind, path: '/today' } }
  const action = parsePatientActionJSON(habit('Walk', { type, custom_details, linked_resource }))
  expect(getCustomButton(action)?.destination).toBe(destination)
})
