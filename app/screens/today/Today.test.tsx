/*
 * Renders the real Today screen with a store and prepared server answers, keyed by method and
 * path, and checks what a patient sees and which requests go out. `show` sets up the usual case,
 * where only the biomarker actions have to be given. Some tests change their `answers` object
 * after rendering, to let a later request succeed or fail. Tests about time limits use fake timers
 * and return to real ones at the end. The last two tables call their functions directly, without a
 * screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { alert } from '@zelto/platform/dialogs'
import { createScreenContext, ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { type PatientActionAnswer } from '@zelto/wire/patientActions'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { ZeltoLaunchDarklyClient } from '../../flags/flagClient'
import { type BiomarkerReadingType } from '../../readings/biomarkers'
import { setShowPairDeviceCallout } from '../../store/creators/appPreferences'
import { backgroundApp, foregroundApp } from '../../store/creators/appState'
import { queueBiometricReading } from '../../store/creators/biometrics'
import { getUserProfileSuccessGQL } from '../../store/creators/user'
import { removePairedMeter, setPairedMeter } from '../../store/creators/zeltoMeter'
import { initialUserState } from '../../store/slices/user'
import { selectLastCalloutReminder } from '../../store/slices/zeltoMeter'
import { type Answers } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { settle } from '../../testing/settle'
import { getGreeting } from './getGreeting'
import { isOfferDueAgain } from './PairingCallout'
import TodayScreen from './TodayScreen'

// Turns `alert` into a mock function, whose calls the test about pairing the meter counts.
jest.mock('@zelto/platform/dialogs')
jest.mock('@zelto/platform/animationDuration', () => ({ animationDuration: () => 0 }))

const ACTIONS = 'GET /api/v2/actions/biomarkers'

/**
 * The type serves as the id too, so two actions of one type in the same answer would share an id.
 * `own` is spread last and can replace any default, such as the frequency.
 */
const action = (type: string, own?: Partial<PatientActionAnswer>) =>
  ({ patient_action_id: type, type, frequency: 1, cadence: 'day', ...own }) as PatientActionAnswer

/**
 * `actions` answers only the request for biomarkers, and may also be a function that returns a
 * promise. `otherAnswers` comes last, so it can replace any answer above it. The plan is set after
 * `user` is spread, so a plan inside `user` would be lost: pass it as `plan`.
 */
const show = (
  actions: unknown,
  plan: PlanDefinitionName = 'reversal',
  user = {},
  otherAnswers: Answers = {},
) =>
  renderScreen(<TodayScreen componentId="/today" />, {
    state: {
      user: { ...initialUserState, ...user, currentPlanDefinition: { name: { value: plan } } },
    },
    answers: {
      'GET /flags': {},
      'GET /goal': {},
      'GET /api/v2/tasks': { tasks: [] },
      'GET /api/v2/actions': { patient_actions: [] },
      [ACTIONS]: actions,
      ...otherAnswers,
    },
  })

const answerOf = (...actions: PatientActionAnswer[]) => ({ patient_actions: actions })

/**
 * Waiting for this heading means waiting for the page, because the sections appear together.
 */
const heading = () => screen.findByText('Biomarker Tracking')

test('the page appears with its action cards as soon as all answers are there', async () => {
  jest.useFakeTimers()
  const step = { patientActionId: 'a', actionContentId: 'read', type: 'checkmark', title: 'Read' }
  const cards = { data: { seriesList: [], actions: { oneTimeActions: [step] } } }
  show(answerOf(), 'reversal', { zeltoId: 'z' }, { 'POST /graphql': cards })
  // Only 100 ms pass, far below the time limits of the next two tests, so the page must have
  // appeared because of its answers and not because a wait ran out.
  await act(() => jest.advanceTimersByTimeAsync(100))
  for (const text of ['Biomarker Tracking', 'Read']) expect(screen.getByText(text)).toBeTruthy()
  jest.useRealTimers()
})

test('late flags keep the page back for 3 seconds, and then add their sections', async () => {
  jest.useFakeTimers()
  // The promise below runs its executor at once and puts its `resolve` here, so the test chooses
  // the moment when the flags arrive. Each flag gets the same promise, so one call answers them
  // all.
  let answer = (_isOn: boolean) => {}
  const flags = jest
    .spyOn(ZeltoLaunchDarklyClient, 'getBooleanFlagWithReason')
    .mockReturnValue(new Promise(resolve => (answer = resolve)))
  show(answerOf())
  // Just before the limit of 3 seconds. The next 200 ms bring the total to 3100, just after it.
  await act(() => jest.advanceTimersByTimeAsync(2900))
  expect(screen.queryByText('Biomarker Tracking')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(200))
  expect(screen.getByText('Biomarker Tracking')).toBeTruthy()
  // The page has appeared without its flags, so the note field, which depends on one, is still
  // missing.
  expect(screen.queryByPlaceholderText('Add a note')).toBeNull()
  await act(async () => answer(true))
  expect(screen.getByPlaceholderText('Add a note')).toBeTruthy()
  jest.useRealTimers()
  flags.mockRestore()
})

test('a section that never answers keeps the page back for 11 seconds at most', async () => {
  jest.useFakeTimers()
  // A promise that never settles, so the biomarkers neither load nor fail, and only the time limit
  // can end the wait.
  show(() => new Promise(() => {}))
  await act(() => jest.advanceTimersByTimeAsync(9000))
  expect(screen.queryByText('Biomarker Tracking')).toBeNull()
  // 9000 + 2100 = 11,100 ms, just past the limit of 11 seconds.
  await act(() => jest.advanceTimersByTimeAsync(2100))
  expect(screen.getByText('Biomarker Tracking')).toBeTruthy()
  jest.useRealTimers()
})

test('what could not be loaded can be tried again, and is loaded when the patient comes back to the tab', async () => {
  // The test provides its own screen context, so that it can hide and show the tab through
  // `isVisible`.
  const context = createScreenContext({ key: '', name: 'TodayScreen', isVisible: true })
  const setInView = (isInView: boolean) => context.isVisible.set(isInView)
  // Only flags and the goal have an answer at first, so the other sections fail. Answers are added
  // to this same object further down.
  const answers: Answers = { 'GET /flags': {}, 'GET /goal': {} }
  const state = { user: { ...initialUserState, zeltoId: 'z' } }
  const { requests } = renderScreen(
    <ScreenContext.Provider value={context}>
      <TodayScreen componentId="/today" />
    </ScreenContext.Provider>,
    { state, answers },
  )
  await screen.findByText('We couldn’t get your habits')
  // Gives the distinct paths requested because of `change`. They are sorted, since requests that
  // run side by side have no fixed order.
  const pathsAfter = async (change: () => void) => {
    requests.mockClear()
    act(change)
    await settle()
    // The action cards try it twice.
    return [...new Set(requests.mock.calls.map(([url]) => new URL(String(url)).pathname))].sort()
  }
  // The sections word their failures in two ways, and both are matched. The result follows the
  // order on the page.
  const names = () =>
    screen.getAllByText(/^We (couldn’t get|were unable to load)/).map(({ children }) => children[0])
  expect(names()).toEqual([
    'We couldn’t get your actions',
    'We were unable to load your tasks. :(',
    'We couldn’t get your biomarkers',
    'We couldn’t get your habits',
  ])

  answers[ACTIONS] = answerOf(action('glucose'))
  const tryAgain = screen.getAllByText('Try Again')
  // The second button belongs to the biomarkers. The single path shows that it reloads its own
  // section and leaves the other failed ones alone.
  expect(await pathsAfter(() => fireEvent.press(tryAgain[1]!))).toEqual(['/api/v2/actions/biomarkers'])
  expect(tiles()).toHaveLength(1)

  answers['GET /api/v2/tasks'] = { tasks: [] }
  answers['GET /api/v2/actions'] = { patient_actions: [] }
  await pathsAfter(() => setInView(false))
  // Coming back loads only what had failed. The biomarkers are missing from the list because they
  // were loaded by the button before, and "/graphql" still has no answer, so the message about the
  // actions is the one that stays.
  expect(await pathsAfter(() => setInView(true))).toEqual(['/api/v2/actions', '/api/v2/tasks', '/graphql'])
  expect(names()).toEqual(['We couldn’t get your actions'])
})

test('a habit that can not be drawn takes only the habits away, until they are loaded without it', async () => {
  // React logs an error that is thrown while drawing. That is expected here and would only clutter
  // the output.
  jest.spyOn(console, 'error').mockImplementation(() => {})
  // The title is `unknown` so that an object can take the place of the text. React throws when it
  // is given a plain object to draw, which is the failure that this test needs.
  const habits = (populated_title: unknown) => ({
    patient_actions: [
      { ...action('checkmark'), populated_title, start_date_utc: new Date().toUTCString(), completions: [] },
    ],
  })
  const answers: Answers = {
    'GET /flags': {},
    'GET /goal': {},
    'GET /api/v2/tasks': { tasks: [] },
    'GET /api/v2/actions': habits({ en: 'Walk' }),
    [ACTIONS]: answerOf(action('glucose')),
  }
  const { store } = renderScreen(<TodayScreen componentId="/today" />, { answers })
  await heading()
  // The error stops at the section of the habits, so the glucose tile is still there.
  expect(tiles()).toHaveLength(1)
  expect(await screen.findByText('We couldn’t get your habits')).toBeTruthy()

  answers['GET /api/v2/actions'] = habits('Walk')
  fireEvent.press(screen.getByText('Try Again'))
  await settle()
  expect(screen.getByText('Walk')).toBeTruthy()

  // The broken title makes the habit disappear again, then the good one brings it back. Each round
  // reloads by leaving and reopening the app, so no button is needed to recover.
  for (const title of [{ en: 'Walk' }, 'Walk']) {
    answers['GET /api/v2/actions'] = habits(title)
    for (const change of [backgroundApp(), foregroundApp()]) act(() => void store.dispatch(change))
    await settle()
    expect(!!screen.queryByText('Walk')).toBe(title === 'Walk')
  }
})

test('the page loads again once each time that the app comes back', async () => {
  const { store, requests } = show(answerOf())
  await heading()
  // Unlike `pathsAfter` above, this keeps duplicates: a section that loaded twice would list its
  // path twice and fail the test.
  const callsAfter = async (change: typeof foregroundApp) => {
    requests.mockClear()
    await act(async () => void store.dispatch(change()))
    await settle()
    return requests.mock.calls.map(([url]) => new URL(String(url)).pathname).sort()
  }
  expect(await callsAfter(backgroundApp)).toEqual([])
  expect(await callsAfter(foregroundApp)).toEqual([
    '/api/v2/actions',
    '/api/v2/actions/biomarkers',
    '/api/v2/tasks',
    '/goal',
    // The profile, which tells the language.
    '/graphql',
  ])
})

/**
 * Finds tiles by their English frequency text. A Spanish tile, with "1x/día", would not match.
 */
const tiles = () => screen.getAllByRole('button', { name: /x\/day|As needed/ })

/**
 * Not the order in which tiles are expected: fasting glucose is last here but first on the page,
 * so the order can't come from the answer.
 */
const TYPES = ['symptom', 'ketone', 'glucose', 'fasting blood glucose']

// The plan decides both which tiles there are and how they are worded. With the same four types,
// "reversal" shows all four with "At least", while "diabetes-management" keeps the two for glucose
// and says "Suggested".
test.each<[PlanDefinitionName, types: string[], tiles: string[]]>([
  [
    'reversal',
    TYPES,
    [
      'Blood Glucose: Fasting value · At least 1x/day',
      'Blood Glucose: At least 1x/day',
      'Ketones: At least 1x/day',
      'Symptoms: As needed',
    ],
  ],
  [
    'diabetes-management',
    TYPES,
    ['Blood Glucose: Fasting value · Suggested 1x/day', 'Blood Glucose: Suggested 1x/day'],
  ],
  ['diabetes-management', ['fasting blood glucose'], ['Blood Glucose: Fasting value · Suggested 1x/day']],
])('on the plan "%s" %j have the tiles %j', async (plan, types, expected) => {
  // Each case also gets a weight action with a frequency of 0. No case expects a tile for it, so
  // such an action must not produce one.
  show(answerOf(action('weight', { frequency: 0 }), ...types.map(type => action(type))), plan)
  await heading()
  // The title is the part of the label before its first comma. Titles and lines are then paired by
  // index, which works only while each tile has exactly one of both.
  const titles = screen.getAllByLabelText(/completed/).map(({ props }) => props['aria-label'].split(',')[0])
  const lines = screen.getAllByText(/x\/day|As needed/).map(({ children }) => children.join(''))
  expect(titles.map((title, index) => `${title}: ${lines[index]}`)).toEqual(expected)
})

test('in Spanish, the tile for fasting glucose isn’t an order to fast', async () => {
  show(answerOf(action('fasting blood glucose')), 'reversal', { preferredLanguage: 'es' })
  expect(await screen.findByText('En ayunas · Al menos 1x/día')).toBeTruthy()
})

test('a reading that could not be sent blocks its tile until it is tried again or deleted, but never that for glucose', async () => {
  const { store } = show(answerOf(action('glucose'), action('weight')))
  await heading()
  const fail = (id: string, type: BiomarkerReadingType, payload: object) =>
    act(() => {
      // Five minutes back, which gives the "5 minutes ago" that the test looks for.
      const date = new Date(Date.now() - 5 * 60_000).toISOString()
      const reading = { id, type, endpoint: '', payload: { ...payload, date }, needsAttention: true }
      store.dispatch(queueBiometricReading({ ...reading, status: 'WAITING' }))
    })
  // Queued first but expected last, because blood pressure has no tile among these actions.
  await fail('1', 'blood-pressure-measurement', { blood_pressure_top: '120', blood_pressure_bottom: '80' })
  await fail('2', 'glucose-measurement', { glucose: '96' })
  await fail('3', 'weight-measurement', { weight: '150' })
  // Readings that have a tile come first.
  const described = screen.getAllByText(/5 minutes ago/).map(({ children }) => children.join(''))
  expect(described).toEqual([
    'Blood Glucose 96 · 5 minutes ago',
    'Weight 150 · 5 minutes ago',
    'Blood Pressure 120/80 · 5 minutes ago',
  ])
  // Glucose stays open and weight is blocked. The state is read from whichever of the two props
  // the tile carries.
  expect(tiles().map(tile => tile.props['aria-disabled'] ?? tile.props.accessibilityState?.disabled)).toEqual(
    [false, true],
  )

  // The second press of a double one meets the next reading.
  fireEvent.press(screen.getAllByText('Delete')[0]!)
  fireEvent.press(screen.getAllByText('Delete')[0]!)
  for (const again of screen.getAllByText('Try Again')) fireEvent.press(again)
  expect(screen.queryByText(/5 minutes ago/)).toBeNull()
  // Only reading 2 is gone: the first press deleted glucose, which stood first, and the quick
  // second press did not delete weight. "Try Again" put the other two back to "QUEUED", which also
  // removed their messages.
  expect(store.getState().biometrics.queuedReadings).toMatchObject([
    { id: '1', status: 'QUEUED' },
    { id: '3', status: 'QUEUED' },
  ])
})

test('a reading that only waits for the internet leaves its tile open', async () => {
  const { store } = show(answerOf(action('weight')))
  await heading()
  const reading = { id: '1', type: 'weight-measurement', endpoint: '', payload: {} } as const
  // `needsAttention` is false here. In the test before, weight had it set to true and its tile was
  // blocked.
  act(
    () =>
      void store.dispatch(queueBiometricReading({ ...reading, status: 'WAITING', needsAttention: false })),
  )
  expect(screen.getByText('Try Again')).toBeTruthy()
  expect(tiles().map(tile => tile.props.accessibilityState?.disabled)).toEqual([false])
})

test('who declines for the third time to pair the meter hears where to do it later', async () => {
  const { store } = show(answerOf(), 'reversal', { hasZeltoMeterDevice: true })
  await heading()
  for (const count of [1, 2, 3]) {
    // Checked at the start of each round, the third included, so only the third press can cause
    // the alert.
    expect(alert).not.toHaveBeenCalled()
    fireEvent.press(screen.getByText('Not now'))
    expect(screen.queryByText('Not now')).toBeNull()
    expect(selectLastCalloutReminder(store.getState())).toMatchObject({ count })
    // Stands in for the offer coming back later. After the third round it is left out, as the
    // alert has been shown by then.
    if (count < 3) act(() => void store.dispatch(setShowPairDeviceCallout(true)))
  }
  expect(alert).toHaveBeenCalledTimes(1)

  // Somebody else with this phone may have been offered it since.
  act(() => {
    store.dispatch(setPairedMeter('meter', '2140718301'))
    store.dispatch(setShowPairDeviceCallout(true))
  })
  expect(screen.queryByText('Not now')).toBeNull()
  // Nothing asks for the offer again here: removing the paired meter is enough to bring it back.
  act(() => void store.dispatch(removePairedMeter()))
  expect(screen.queryByText('Not now')).toBeTruthy()
  // Who has none can't pair it.
  act(() => void store.dispatch(getUserProfileSuccessGQL({ hasZeltoMeterDevice: false })))
  expect(screen.queryByText('Not now')).toBeNull()
})

const WEEK_MS = 7 * 24 * 3_600_000
const declined = new Date(2026, 2, 1).toISOString()

// An offer is due after more than a week, and only if it was declined fewer than three times.
// Exactly one week after the first time is too early, one millisecond more after the second is
// enough, and after the third it stays away.
test.each([
  ['', 0, WEEK_MS + 1, false],
  [declined, 1, WEEK_MS, false],
  [declined, 2, WEEK_MS + 1, true],
  [declined, 3, WEEK_MS + 1, false],
])('an offer declined at "%s", %d times so far, comes back after %d ms: %s', (dateUtc, count, ms, isDue) => {
  expect(isOfferDueAgain({ dateUtc, count }, Date.parse(declined) + ms)).toBe(isDue)
})

// Each row sits on a boundary: morning starts at 5:00, afternoon at 12:00 and evening at 17:00.
// Evening lasts through the night, so 4:59 still belongs to it.
test.each([
  [4, 59, 'Good evening, Ana'],
  [5, 0, 'Good morning, Ana'],
  [12, 0, 'Good afternoon, Ana'],
  [17, 0, 'Good evening, Ana'],
])('the greeting at %d:%d', (hour, minute, text) => {
  // A nickname of only a space counts as none, so the first word of the full name is used: "Ana
  // Maria Lake" becomes "Ana".
  const greeting = getGreeting(
    { nickname: ' ', fullName: 'Ana Maria Lake' },
    new Date(2026, 2, 1, hour, minute),
  )
  expect(greeting?.defaultMessage.replace('{name}', greeting.values.name)).toBe(text)
})
