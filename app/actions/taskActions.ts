import { messages } from '@zelto/translations/messages'
import { type TasksAnswer } from '@zelto/wire/tasks'
import { type AsyncAction } from '../store/actions'
import { invalidateAllHistory } from '../store/creators/activity'
import {
  completedTask as removeCompletedTask,
  completeTaskFailure,
  completeTaskRequest,
  loadTasksFailure,
  loadTasksRequest,
  loadTasksSuccess,
} from '../store/creators/tasks'
import { isStale } from '../store/loadState'
import { fetchGoal } from './goalActions'
import { load } from './load'
import { sessionCheck } from './sessionCheck'
import { alertErrorHandler } from './statusHandlers'

/** The path of all tasks. Despite the constant's name, not all of them ask for a reading. */
export const BIOMARKERS_ENDPOINT = '/api/v2/tasks'
/** Followed by the id of the task. */
export const COMPLETE_TASK_ENDPOINT = '/api/v1/phase_content'

const FRESH_MS = 3 * 60_000

/** Loads what the patient has to do, such as a reading or a video to watch. Resolves to false if that fails. */
export const fetchTasks = () =>
  load({
    request: loadTasksRequest,
    about: 'tasks',
    run: api => api.getLists<TasksAnswer>(BIOMARKERS_ENDPOINT, 'tasks'),
    success: ({ tasks }) => loadTasksSuccess(tasks),
    failure: loadTasksFailure,
    defaultText: messages.tasksNotLoaded,
  })

/** Loads the tasks unless those in the store are fresh. */
export const fetchTasksIfNeeded = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { tasks } = getState()
  // `isFetching` is also true while a task is being completed, because a load might still return that task.
  if (!tasks.isFetching && isStale(tasks, FRESH_MS)) await dispatch(fetchTasks())
}

/**
 * Updates everything that a completed task may have changed. Until the tasks are loaded again, Today shows this one as in
 * progress. Then it disappears, even if the load has failed.
 */
const refreshAfterCompletion =
  (taskID: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    void dispatch(fetchGoal())
    dispatch(invalidateAllHistory())
    await dispatch(fetchTasks())
    if (isSameSession()) dispatch(removeCompletedTask(taskID))
  }

/** Marks a task as completed, and then loads the tasks again. A failure shows an alert. */
export const completeTask = (taskID: string) =>
  load({
    request: () => completeTaskRequest(taskID),
    changes: 'tasks',
    run: api => api.post(`${COMPLETE_TASK_ENDPOINT}/${taskID}`),
    success: () => refreshAfterCompletion(taskID),
    failure: () => completeTaskFailure(taskID),
    handleStatus: alertErrorHandler,
  })
