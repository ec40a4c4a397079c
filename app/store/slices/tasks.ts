import { slice } from '../slice'

export interface TaskRecord {
  id: string
  category: string
  header: string
  icon: string
  title: string
  type: string
  primaryCtaLabel: string
  primaryCtaAction: string
  secondaryCtaLabel: string
  secondaryCtaAction: string
  isInProgress: boolean
  videoID: number | null
  videoPosterURL: string | null
  videoSourceURL: string | null
  taskCompletion: { completed?: number; expected?: number; duration?: string }
}

export interface TasksSliceState {
  tasks: TaskRecord[]
  /** The tasks that don't ask for a reading. */
  goalTasks: TaskRecord[]
  error: string | null
  lastFetch: number | null
  isFetching: boolean
  shouldUpdate: boolean
}

export const initialTaskState: TasksSliceState = {
  tasks: [],
  goalTasks: [],
  error: null,
  lastFetch: null,
  isFetching: false,
  shouldUpdate: true,
}

export const tasks = slice(initialTaskState)
