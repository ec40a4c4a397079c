import { slice } from '../slice'

export interface GoalRecord {
  title: string
  objective: string
  completedPercent: number | null
  completionState: string
  description: string
  startDate: string
  endDate: string
  goalViewed: boolean
  summary: string
  goalCompletedMessage: string
  hideDuration: boolean
}

export interface GoalSliceState {
  goal: GoalRecord | null
  error: string | null
  lastFetch: number
  isFetching: boolean
  shouldUpdate: boolean
}

export const initialGoalState: GoalSliceState = {
  goal: null,
  error: null,
  lastFetch: 0,
  isFetching: false,
  shouldUpdate: true,
}

export const goal = slice(initialGoalState)
