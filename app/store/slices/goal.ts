import { type GoalAnswer } from '@zelto/wire/goal'
import { submitBiometricSuccess } from '../creators/biometrics'
import {
  invalidateGoal,
  loadGoalFailure,
  loadGoalRequest,
  loadGoalSuccess,
  userHasSeenGoal,
} from '../creators/goal'
import { completedTask } from '../creators/tasks'
import { fieldMap } from '../fieldMap'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'

const copyGoal = fieldMap<GoalAnswer>()({
  title: 'title',
  objective: 'objective',
  completionState: 'completion_state',
  description: 'description',
  startDate: 'start_date',
  endDate: 'end_date',
  goalViewed: 'goal_viewed',
  summary: 'summary',
  goalCompletedMessage: 'goal_completed_message',
  hideDuration: 'hide_duration',
})

const parseGoal = (answer: GoalAnswer) => ({
  ...copyGoal(answer),
  completedPercent: answer.completed_percent ?? null,
})

/** The patient's current goal. Without a title there is none. */
export type GoalRecord = ReturnType<typeof parseGoal>

export interface GoalSliceState {
  goal: GoalRecord | null
  error: string | null
  /** In milliseconds since the epoch. */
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

export const goal = slice(initialGoalState, on => {
  on(loadGoalRequest, () => ({ isFetching: true }))
  on(loadGoalSuccess, ({ data }) => ({
    goal: parseGoal(data),
    error: null,
    lastFetch: Date.now(),
    isFetching: false,
    shouldUpdate: false,
  }))
  on(loadGoalFailure, ({ error }) => ({ error, isFetching: false }))
  on(userHasSeenGoal, (_, { goal }) => ({ goal: goal && { ...goal, goalViewed: true } }))
  // After each of these the goal may have changed at the back end.
  on(invalidateGoal, () => ({ shouldUpdate: true }))
  on(submitBiometricSuccess, () => ({ shouldUpdate: true }))
  on(completedTask, () => ({ shouldUpdate: true }))
})

export const selectGoal = ({ goal }: RootState) => goal.goal
export const selectGoalError = ({ goal }: RootState) => goal.error
export const selectIsFetchingGoal = ({ goal }: RootState) => goal.isFetching
export const getGoalViewed = ({ goal }: RootState) => goal.goal?.goalViewed
