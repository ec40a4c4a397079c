/*
 * Checks the goal on Today: its progress while it runs, the text once it has ended, and the cases
 * in which it is left out. One test calls the store's actions directly and counts the requests to
 * "/goal". The last table checks `daysLeft` without a screen.
 */
import { act, screen } from '@testing-library/react-native'
import { type GoalAnswer } from '@zelto/wire/goal'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { fetchGoalIfNeeded, recordUserHasSeenGoal } from '../../actions/goal'
import { invalidateGoal } from '../../store/creators/goal'
import { initialUserState } from '../../store/slices/user'
import { refusal } from '../../testing/answers'
import { renderScreen } from '../../testing/renderScreen'
import { daysLeft } from './daysLeft'
import TodayScreen from './TodayScreen'

const goal: GoalAnswer = {
  title: 'Fewer carbs',
  objective: 'Below 10 grams',
  completed_percent: 40,
  completion_state: '',
  end_date: '2026-03-05',
}

const show = (answer: unknown, plan: PlanDefinitionName = 'reversal') =>
  renderScreen(<TodayScreen componentId="/today" />, {
    state: { user: { ...initialUserState, currentPlanDefinition: { name: { value: plan } } } },
    answers: {
      'GET /flags': {},
      'GET /goal': answer,
      'PATCH /goal': {},
      'GET /api/v2/actions/biomarkers': { patient_actions: [] },
    },
  })

test('a running goal shows how far it has come', async () => {
  show(goal)
  expect(await screen.findByText('Below 10 grams')).toBeTruthy()
  expect(screen.getByText('40%')).toBeTruthy()
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 40 })
})

// The last row has failed as well, but its own message takes precedence over the standard text.
test.each([
  ['that was met', { completion_state: 'passed' }, /^Great work/],
  ['that was missed', { completion_state: 'failed' }, /^Looks like you missed/],
  ['with a message', { completion_state: 'failed', goal_completed_message: 'Nearly!' }, 'Nearly!'],
])('a goal %s says so', async (_name, end, text) => {
  show({ ...goal, ...end })
  expect(await screen.findByText(text)).toBeTruthy()
  // Once a goal has ended, its percentage is no longer shown.
  expect(screen.queryByText('40%')).toBeNull()
})

// In the last row the server does send a goal, so the plan alone keeps it off the page.
test.each<[string, unknown, PlanDefinitionName]>([
  ['there is none', {}, 'reversal'],
  ['it could not be loaded', refusal(503, {}), 'reversal'],
  ['the plan has no goals', goal, 'diabetes-management'],
])('no goal is shown when %s, but the rest of the day is', async (_name, answer, plan) => {
  show(answer, plan)
  expect(await screen.findByText('Biomarker Tracking')).toBeTruthy()
  expect(screen.queryByText('Fewer carbs')).toBeNull()
})

test('a goal is asked for again after three minutes or a change, and is seen once', async () => {
  const { store, requests } = show(goal)
  await screen.findByText('Fewer carbs')
  const callsAfter = async (action: () => unknown) => {
    requests.mockClear()
    await act(async () => void (await action()))
    return requests.mock.calls
      .filter(([url]) => String(url).endsWith('/goal'))
      .map(([, init]) => init!.method)
  }
  const look = () => store.dispatch(fetchGoalIfNeeded())
  // Rendering has just loaded the goal, so asking again sends nothing.
  expect(await callsAfter(look)).toEqual([])
  store.dispatch(invalidateGoal())
  expect(await callsAfter(look)).toEqual(['GET'])
  const now = Date.now()
  // `now` is read after the last load, so the goal is at least 180,000 ms old, which is three
  // minutes.
  jest.spyOn(Date, 'now').mockReturnValue(now + 180_000)
  expect(await callsAfter(look)).toEqual(['GET'])

  const see = () => store.dispatch(recordUserHasSeenGoal())
  expect(await callsAfter(see)).toEqual(['PATCH'])
  // The first call is remembered, so the second one sends no request.
  expect(await callsAfter(see)).toEqual([])
})

// Calendar days count, not spans of 24 hours: at 15:30 on March 5th, March 6th is 1 day away and
// March 8th is 3. A past date gives no message, and a missing one reads like today.
test.each([
  ['2026-03-04', undefined],
  ['2026-03-05', 'Ends today'],
  ['2026-03-06', ['Mar 6th', '1']],
  ['2026-03-08', ['Mar 8th', '3']],
  [null, 'Ends today'],
])('on March 5th, a goal that ends on %s', (endDate, shown) => {
  const message = daysLeft(endDate, new Date(2026, 2, 5, 15, 30))
  // A message with values is compared by these, the date and then the number of days. One without
  // is compared by its text.
  const found = message && 'values' in message ? Object.values(message.values) : message?.defaultMessage
  expect(found).toEqual(shown)
})
