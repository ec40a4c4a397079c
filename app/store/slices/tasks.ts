import { fieldMap } from '@zelto/utils/fieldMap'
import { type TaskAnswer } from '@zelto/wire/tasks'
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

export type TaskRecord = ReturnType<typeof parseTask>

export interface TasksSliceState extends FreshnessState {
  tasks: TaskRecord[]
  /** The tasks that don't ask for a reading. */
  goalTasks: TaskRecord[]
}

export const initialTaskState: TasksSliceState = { ...neverFetched, tasks: [], goalTasks: [] }

const BIOMARKER_TASK_TYPES: string[] = Object.values(BIOMARKERS).map(({ taskType }) => taskType)

const withGoalTasks = (tasks: TaskRecord[]) => ({
  tasks,
  goalTasks: tasks.filter(({ type }) => !BIOMARKER_TASK_TYPES.includes(type)),
})

const markInProgress = (tasks: TaskRecord[], taskID: string, isInProgress: boolean) =>
  withGoalTasks(tasks.map(task => (task.id === taskID ? { ...task, isInProgress } : task)))

export const tasks = createReducer(initialTaskState, mergeOn => {
  mergeLoadState(mergeOn, loadTasksRequest, loadTasksFailure)
  mergeOn(loadTasksSuccess, ({ data }) => ({ ...loadedNow(), ...withGoalTasks(data.map(parseTask)) }))
  mergeOn(submitBiometricSuccess, () => ({ shouldUpdate: true }))
  mergeOn(completeTaskRequest, ({ taskID }, { tasks }) => ({
    ...markInProgress(tasks, taskID, true),
    isFetching: true,
    shouldUpdate: true,
  }))
  mergeOn(completedTask, ({ taskID }, { tasks }) => ({
    ...withGoalTasks(tasks.filter(({ id }) => id !== taskID)),
    isFetching: false,
    shouldUpdate: true,
  }))
  mergeOn(completeTaskFailure, ({ taskID }, { tasks }) => ({
    ...markInProgress(tasks, taskID, false),
    isFetching: false,
  }))
})

export const selectGoalTasks = ({ tasks }: RootState) => tasks.goalTasks
export const selectIsFetchingTasks = ({ tasks }: RootState) => tasks.isFetching
export const selectTasksError = ({ tasks }: RootState) => tasks.error
