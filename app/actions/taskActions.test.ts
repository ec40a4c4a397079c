/*
 * Checks how completing a task and loading the tasks affect each other in the store, with a faked
 * back end. Completing a task marks it as in progress, posts it, loads the tasks again and only
 * then removes it. The tests hold back single replies to make a load and a completion overlap, and
 * compare the goal tasks before and after. Several end with `fetchTasksIfNeeded`, to see whether
 * the store still counts its tasks as fresh.
 */
import { alert } from '@zelto/platform/dialogs'
import { type TaskAnswer } from '@zelto/wire/tasks'
import { logoutRequest } from '../store/creators/auth'
import { selectGoalTasks } from '../store/slices/tasks'
import { answerWith, refusal } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { completeTask, fetchTasks, fetchTasksIfNeeded } from './taskActions'

jest.mock('@zelto/platform/dialogs')

const task = (id: number, type: string): TaskAnswer => ({
  id,
  type,
  category: '',
  header: '',
  title: '',
  icon: '',
  primary_cta_label: 'Watch',
  primary_cta_url: '/videos',
  secondary_cta_label: '',
  secondary_cta_url: '',
})

/**
 * `completion` is the answer to completing task 2. The goal needs an answer, too, because it is
 * loaded again after a success. `tasks` leaves out task 1, which isn't a goal task.
 */
const start = async (completion: unknown) => {
  const store = testStore()
  const requests = answerWith({
    'GET /api/v2/tasks': { tasks: [task(1, 'weight_measurement'), task(2, 'video'), task(3, 'article')] },
    'GET /goal': {},
    'POST /api/v1/phase_content/2': completion,
  })
  await store.dispatch(fetchTasks())
  const tasks = () => selectGoalTasks(store.getState()).map(({ id, isInProgress }) => [id, isInProgress])
  return { ...store, requests, tasks }
}

test('a completed task disappears, and the other goal tasks stay', async () => {
  const { dispatch, getState, tasks } = await start({})
  // Not awaited yet: the task must be in progress as soon as the action is dispatched. The load
  // that follows still returns task 2, so it disappears only because it is removed afterwards.
  const completion = dispatch(completeTask('2'))
  expect(tasks()).toEqual([
    ['2', true],
    ['3', false],
  ])
  await completion
  expect(tasks()).toEqual([['3', false]])
  expect(getState().tasks).toMatchObject({ isFetching: false, shouldUpdate: true })
})

test('a task that could not be completed shows one alert, and can be tried again at once', async () => {
  const { dispatch, getState, tasks, requests } = await start(refusal(500, {}))
  await dispatch(completeTask('2'))
  expect(tasks()).toEqual([
    ['2', false],
    ['3', false],
  ])
  expect(getState().tasks.isFetching).toBe(false)
  expect(getState().alerts.errors).toHaveLength(1)
  expect(alert).not.toHaveBeenCalled()
  requests.mockClear()
  // The tasks were loaded a moment ago, but after the failure they no longer count as fresh, so
  // one request goes out.
  await dispatch(fetchTasksIfNeeded())
  expect(requests).toHaveBeenCalledTimes(1)
})

const ALL_TASKS = { tasks: [task(2, 'video'), task(3, 'article')] }

const REMAINING_TASKS = { tasks: [task(3, 'article')] }
const failure = refusal(503, {})

test.each([
  ['answer', ALL_TASKS, REMAINING_TASKS],
  ['answer', ALL_TASKS, failure()],
  ['failure', failure(), REMAINING_TASKS],
])('a late %s to an earlier load changes nothing once a task is completed', async (_name, late, next) => {
  const { dispatch, getState, tasks } = await start({})
  // Set while the promise is being created, since its executor runs at once. The `!` below relies
  // on that.
  let replyLate: (reply: unknown) => void
  // The earlier load takes the first reply and the load after the completion takes `next`. The
  // third load finds the list empty and gets undefined; only its call counts.
  const replies = [new Promise(resolve => (replyLate = resolve)), next]
  const load = jest.fn(() => replies.shift())
  answerWith({ 'GET /api/v2/tasks': load, 'POST /api/v1/phase_content/2': {} })
  const earlierLoad = dispatch(fetchTasks())
  await dispatch(completeTask('2'))
  expect(tasks()).toEqual([['3', false]])
  // Taken before the late reply, which in two rows still contains task 2 and would bring it back.
  const state = getState().tasks
  replyLate!(late)
  await earlierLoad
  expect(getState().tasks).toEqual(state)

  await dispatch(fetchTasksIfNeeded())
  expect(load).toHaveBeenCalledTimes(3)
})

test('a load that ends while a task is being completed leaves it in progress', async () => {
  const { dispatch, tasks } = await start({})
  let endCompletion: (reply: unknown) => void
  const load = jest.fn(() => ALL_TASKS)
  answerWith({
    'GET /api/v2/tasks': load,
    'POST /api/v1/phase_content/2': () => new Promise(resolve => (endCompletion = resolve)),
  })
  const completion = dispatch(completeTask('2'))
  await dispatch(fetchTasks())
  expect(tasks()[0]).toEqual(['2', true])
  // A lost answer counts as a failure, so no load follows by itself. The two calls of `load` are
  // the one above and the one below.
  endCompletion!(new Error('The answer was lost'))
  await completion
  expect(tasks()[0]).toEqual(['2', false])
  await dispatch(fetchTasksIfNeeded())
  expect(load).toHaveBeenCalledTimes(2)
})

test('after a logout nothing is asked for, since the refusal would end the next session', async () => {
  const { dispatch, getState, requests } = await start({})
  requests.mockClear()
  dispatch(logoutRequest())
  const state = getState()
  expect(await dispatch(fetchTasks())).toBe(false)
  expect(requests).not.toHaveBeenCalled()
  // The same object, so not even the start of a load was recorded.
  expect(getState()).toBe(state)
})
