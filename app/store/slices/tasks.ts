import { fieldMap } from '@zelto/utils/fieldMap'
import { type TaskAnswer } from '@zelto/wire/tasks'
import { createSelector } from 'reselect'
import { BIOMARKERS } from '../../readings/biomarkers'
import { createReducer } from '../createReducer'
import { submitBiometricSuccess } from '../creators/biometrics'
import {
  completedTask,
  completeTaskFailure,
  completeTaskRequest,
  loadTasksFailure,
  loadTasksRequest,
  loadTasksSuccess,
} from '../creators/tasks'
import { type FreshnessState, loadedNow, neverFetched, mergeLoadState } from '../loadState'
import { type RootState } from '../rootReducer'

const taskFields = fieldMap<TaskAnswer>()({
  category: 'category',
  header: 'header',
  icon: 'icon',
  title: 'title',
  type: 'type',
  primaryCtaLabel: 'primary_cta_label',
  primaryCtaAction: 'primary_cta_url',
  secondaryCtaLabel: 'secondary_cta_label',
  secondaryCtaAction: 'secondary_cta_url',
})

const parseTask = (task: TaskAnswer) => ({
  ...taskFields.read(task),
  id: String(task.id),
  isInProgress: false,
  videoID: task.video_id ?? null,
  videoPosterURL: task.video_poster_url ?? null,
  videoSourceURL: task.video_source_url ?? null,
  taskCompletion: (task.task_completion ?? {}) as Partial<NonNullable<TaskAnswer['task_completion']>>,
})

/** Something that the patient should do next, as a card on Today shows it. */
export type TaskRecord = ReturnType<typeof parseTask>

export interface TasksSliceState extends FreshnessState {
  tasks: TaskRecord[]
  /**
   * True while the tasks are loading or one of them is being completed. `fetchTasksIfNeeded` does nothing then, since its load might
   * bring back the completed task. If both happen at once, the first to end sets this to false, and the tasks may be loaded twice.
   */
  isFetching: boolean
}

export const initialTaskState: TasksSliceState = { ...neverFetched, tasks: [] }

const changeTask = (tasks: TaskRecord[], taskID: string, changes: Partial<TaskRecord>) =>
  tasks.map(task => (task.id === taskID ? { ...task, ...changes } : task))

export const tasks = createReducer(initialTaskState, mergeOn => {
  mergeLoadState(mergeOn, loadTasksRequest, loadTasksFailure)
  mergeOn(loadTasksSuccess, ({ data }, { tasks }) => {
    // The back end may not have received their completion yet. Without this they could be completed a second time.
    const idsInProgress = tasks.filter(({ isInProgress }) => isInProgress).map(({ id }) => id)
    const loadedTasks = data.map(parseTask)
    return {
      ...loadedNow(),
      tasks: loadedTasks.map(task => ({ ...task, isInProgress: idsInProgress.includes(task.id) })),
    }
  })
  mergeOn(submitBiometricSuccess, () => ({ shouldUpdate: true }))
  mergeOn(completeTaskRequest, ({ taskID }, { tasks }) => ({
    tasks: changeTask(tasks, taskID, { isInProgress: true }),
    isFetching: true,
    shouldUpdate: true,
  }))
  // Follows `completeTaskRequest` if the task was completed.
  mergeOn(completedTask, ({ taskID }, { tasks }) => ({
    tasks: tasks.filter(({ id }) => id !== taskID),
    isFetching: false,
    shouldUpdate: true,
  }))
  mergeOn(completeTaskFailure, ({ taskID }, { tasks }) => ({
    tasks: changeTask(tasks, taskID, { isInProgress: false }),
    isFetching: false,
    // The back end may have completed the task all the same, and only its response got lost.
    shouldUpdate: true,
  }))
})

const BIOMARKER_TASK_TYPES: string[] = Object.values(BIOMARKERS).map(({ taskType }) => taskType)

/** The tasks that don't ask for a reading. */
export const selectGoalTasks = createSelector(
  ({ tasks }: RootState) => tasks.tasks,
  tasks => tasks.filter(({ type }) => !BIOMARKER_TASK_TYPES.includes(type)),
)
export const selectIsFetchingTasks = ({ tasks }: RootState) => tasks.isFetching
export const selectTasksError = ({ tasks }: RootState) => tasks.error
