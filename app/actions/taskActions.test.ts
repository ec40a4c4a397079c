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
  await dispatch(fetchTasksIfNeeded())
  expect(requests).toHaveBeenCalledTimes(1)
})

test('after a logout nothing is asked for, since the refusal would end the next session', async () => {
  const { dispatch, getState, requests } = await start({})
  requests.mockClear()
  dispatch(logoutRequest())
  const state = getState()
  expect(await dispatch(fetchTasks())).toBe(false)
  expect(requests).not.toHaveBeenCalled()
  expect(getState()).toBe(state)
})
