/*
 * Tests the goal section mostly through the whole Today screen, with a fixed answer for each
 * request, so that the actions, the store and the cards run together. The modal with the details
 * is replaced by the spy `openInfo`, which is shared by the tests and cleared before each of them;
 * its calls tell how often the details opened. The last two tests call the helpers for the label
 * and the scroll style directly, without a screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { captureMessage } from '@zelto/platform/crashReporter'
import { type GoalAnswer } from '@zelto/wire/goal'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { type TaskAnswer } from '@zelto/wire/tasks'
import { Animated } from 'react-native'
import { fetchGoal, fetchGoalIfNeeded, recordUserHasSeenGoal } from '../../../actions/goalActions'
import * as modals from '../../../navigation/modals'
import * as overlays from '../../../navigation/overlays'
import { NavigationRouter } from '../../../navigation/router'
import { invalidateGoal } from '../../../store/creators/goal'
import { initialUserState } from '../../../store/slices/user'
import { refusal } from '../../../testing/answers'
import { renderScreen } from '../../../testing/renderScreen'
import TodayScreen from '../TodayScreen'
import { followScroll } from './followScroll'
import { getDaysLeftLabel } from './getDaysLeftLabel'

// Only `captureMessage` is replaced, so that reports can be counted; the rest of the module stays
// real.
jest.mock('@zelto/platform/crashReporter', () => ({
  ...jest.requireActual<object>('@zelto/platform/crashReporter'),
  captureMessage: jest.fn(),
}))

const openInfo = jest.spyOn(modals, 'navigateToInfoModal').mockResolvedValue('')
// Clearing drops the recorded calls but keeps the resolved value, so each test counts from 0.
beforeEach(() => openInfo.mockClear())

/**
 * The empty `completion_state` makes this a running goal, and `goal_viewed` keeps its details from
 * opening by themselves.
 */
const goal: GoalAnswer = {
  title: 'Fewer carbs',
  objective: 'Below 10 grams',
  completed_percent: 40,
  completion_state: '',
  end_date: '2026-03-05',
  goal_viewed: true,
}

/**
 * The answer is `unknown` so that a test can also pass an empty object or a refusal. The path that
 * ends in 1 belongs to the default id in `task`.
 */
const show = (answer: unknown, { plan = 'reversal' as PlanDefinitionName, tasks = [] as unknown[] } = {}) =>
  renderScreen(<TodayScreen componentId="/today" />, {
    state: { user: { ...initialUserState, currentPlanDefinition: { name: { value: plan } } } },
    answers: {
      'GET /flags': {},
      'GET /goal': answer,
      'PATCH /goal': {},
      'GET /api/v2/tasks': { tasks },
      'POST /api/v1/phase_content/1': {},
      'GET /api/v2/actions/biomarkers': { patient_actions: [] },
    },
  })

test('a running goal shows how far it has come', async () => {
  show(goal)
  expect(await screen.findByText('Below 10 grams')).toBeTruthy()
  expect(screen.getByText('40%')).toBeTruthy()
})

test.each([
  ['that was met', { completion_state: 'passed' }, /^Great work/],
  ['that was missed', { completion_state: 'failed' }, /^Looks like you missed/],
  ['with a message', { completion_state: 'failed', goal_completed_message: 'Nearly!' }, 'Nearly!'],
])('a goal %s says so, and has no tasks any more', async (_name, end, text) => {
  // `task` is declared further down, which works because this line only runs once the whole module
  // has loaded.
  show({ ...goal, ...end }, { tasks: [task({})] })
  expect(await screen.findByText(text)).toBeTruthy()
  expect(screen.queryByText('40%')).toBeNull()
  expect(screen.queryByText('Write to your coach')).toBeNull()
})

test.each<[string, unknown, PlanDefinitionName]>([
  ['there is none', {}, 'reversal'],
  ['it could not be loaded', refusal(503, {}), 'reversal'],
  ['the plan has no goals', goal, 'diabetes-management'],
])('no goal is shown when %s, but the rest of the day is', async (_name, answer, plan) => {
  show(answer, { plan })
  // Waiting for this heading comes first: before the screen has loaded, the goal's title would be
  // absent in any case and the next check would prove nothing.
  expect(await screen.findByText('Biomarker Tracking')).toBeTruthy()
  expect(screen.queryByText('Fewer carbs')).toBeNull()
  expect(openInfo).not.toHaveBeenCalled()
})

test('a goal is asked for again after three minutes, a change or a failure, and is seen once', async () => {
  const { store, requests } = show({ ...goal, goal_viewed: false })
  await screen.findByText('Fewer carbs')
  // Runs an action and returns the methods of the requests for the goal that it caused, in their
  // order. Other requests are ignored.
  const callsAfter = async (action: () => unknown) => {
    requests.mockClear()
    await act(async () => void (await action()))
    return requests.mock.calls
      .filter(([url]) => String(url).endsWith('/goal'))
      .map(([, init]) => init!.method)
  }
  const look = () => store.dispatch(fetchGoalIfNeeded())
  expect(await callsAfter(look)).toEqual([])
  store.dispatch(invalidateGoal())
  expect(await callsAfter(look)).toEqual(['GET'])
  // Only the next read of the clock is 180,000 ms, or three minutes, ahead; later reads get the
  // real time again.
  const now = Date.now()
  jest.spyOn(Date, 'now').mockReturnValueOnce(now + 180_000)
  expect(await callsAfter(look)).toEqual(['GET'])

  // A failed reload leaves the old goal on the screen, but the next look asks again without
  // waiting for three minutes.
  requests.mockRejectedValueOnce(new TypeError('Network request failed'))
  expect(await callsAfter(() => store.dispatch(fetchGoal()))).toEqual(['GET'])
  expect(screen.getByText('Fewer carbs')).toBeTruthy()
  expect(await callsAfter(look)).toEqual(['GET'])

  const see = () => store.dispatch(recordUserHasSeenGoal())
  // The first call tells the back end; the second sends nothing, because the goal then counts as
  // seen.
  expect(await callsAfter(see)).toEqual(['PATCH'])
  expect(await callsAfter(see)).toEqual([])
})

test('the details of an unseen goal open by themselves, once at a time, until the back end knows', async () => {
  // Decides whether the back end accepts that the goal was seen. It is read at each request, so
  // the test can switch it halfway.
  let canRecord = false
  const { store } = renderScreen(<TodayScreen componentId="/today" />, {
    answers: {
      'GET /flags': {},
      'GET /goal': { ...goal, goal_viewed: false },
      'PATCH /goal': () => (canRecord ? {} : new Error('offline')),
      'GET /api/v2/actions/biomarkers': { patient_actions: [] },
    },
  })
  const load = () =>
    act(async () => {
      // Two loads within a millisecond would count as one.
      await new Promise(resolve => setTimeout(resolve, 2))
      await store.dispatch(fetchGoal())
    })
  // Plays the part of the patient who closes the modal, by calling the `onDismiss` that the latest
  // opening was given.
  const dismiss = () => act(async () => (openInfo.mock.lastCall![0] as { onDismiss: () => void }).onDismiss())
  await screen.findByText('Fewer carbs')
  // The details have already opened by themselves. Neither another load nor a press may open them
  // a second time while they are open, so the count stays at 1.
  await load()
  fireEvent.press(screen.getByText('Fewer carbs'))
  expect(openInfo).toHaveBeenCalledTimes(1)

  await dismiss()
  expect(openInfo).toHaveBeenCalledTimes(1)
  // The dismissal could not be recorded, so the goal is still unseen and the next load opens the
  // details again.
  await load()
  expect(openInfo).toHaveBeenCalledTimes(2)
  canRecord = true
  await dismiss()
  expect(store.getState().goal.goal?.goalViewed).toBe(true)
  fireEvent.press(screen.getByText('Fewer carbs'))
  expect(openInfo).toHaveBeenCalledTimes(3)
})

const task = (own: Partial<TaskAnswer>) => ({
  id: 1,
  type: 'action',
  title: 'Write to your coach',
  primary_cta_label: 'Write',
  primary_cta_url: '/chat',
  secondary_cta_label: 'Done',
  ...own,
})

// The last column is what the press should cause: the link it opens, "video", "complete" or
// "nothing".
test.each<[string, Partial<TaskAnswer>, string, string]>([
  ['the link of a task', {}, 'Write', '/chat'],
  ['the other button', {}, 'Done', 'complete'],
  ['the only button', { secondary_cta_label: '' }, 'Write', 'complete'],
  ['a button without its link', { primary_cta_url: '' }, 'Write', 'complete'],
  ['a video', { type: 'video', video_source_url: 'https://a.example/v.mp4' }, 'Write', 'video'],
  ['a video without a source', { type: 'video' }, 'Write', 'nothing'],
])('a press on %s', async (_name, own, label, expected) => {
  const navigate = jest.spyOn(NavigationRouter, 'navigateTo').mockReturnValue()
  const play = jest.spyOn(overlays, 'navigateToVideoOverlay').mockResolvedValue('')
  jest.mocked(captureMessage).mockClear()
  // The section shows only the first task of the goal, so the button can only be found if the
  // weight measurement before it is left out.
  const { requests } = show(goal, { tasks: [{ type: 'weight_measurement' }, task(own)] })
  const button = await screen.findByText(label)
  requests.mockClear()
  await act(async () => fireEvent.press(button))
  const isCompleted = requests.mock.calls.some(([url]) => String(url).endsWith('/phase_content/1'))
  const links = navigate.mock.calls.map(([{ id }]) => id)
  // Collects all effects of the press, so one that both opened the link and completed the task
  // would give "/chat,complete" and fail.
  const done = [...links, ...(play.mock.calls.length ? ['video'] : []), ...(isCompleted ? ['complete'] : [])]
  expect(done.join() || 'nothing').toBe(expected)
  expect(captureMessage).toHaveBeenCalledTimes(own.primary_cta_url === '' ? 1 : 0)
  jest.restoreAllMocks()
  openInfo.mockResolvedValue('')
})

// At 23:30, a goal that ends on the 6th still has one day left although midnight is half an hour
// away, because calendar days count and not hours.
test.each([
  ['2026-03-04', 'en', undefined],
  ['2026-03-05', 'en', 'Ends today'],
  ['2026-03-06', 'en', { date: 'Mar 6th', days: 1 }],
  ['2026-03-08', 'es', { date: '8 de marzo', days: 3 }],
  [null, 'en', 'Ends today'],
])('in the last hour of March 5th, a goal that ends on %s', (endDate, language, shown) => {
  const message = getDaysLeftLabel(endDate, language, new Date(2026, 2, 5, 23, 30))
  // The label is either a message with values or a bare message, of which the default text is
  // compared.
  expect(message && ('values' in message ? message.values : message.defaultMessage)).toEqual(shown)
})

test('the card only begins to move when it reaches the top of the page', () => {
  const scroll = new Animated.Value(0)
  const { opacity, transform } = followScroll({ scrollPosition: scroll, goalTop: new Animated.Value(400) })
  // Reads the current number of an animated value without rendering it; the method isn't part of
  // the public types, hence the cast.
  const read = (value: unknown) => (value as { __getValue: () => number }).__getValue()
  scroll.setValue(400)
  expect([read(opacity), read(transform[0]!.translateY)]).toEqual([1, 0])
  scroll.setValue(450)
  // The card is 50 past the edge, twice the 25 at which the scale is 0.975, so it has shrunk by
  // twice 0.025.
  expect(read(transform[1]!.scale)).toBeCloseTo(0.95)
})
