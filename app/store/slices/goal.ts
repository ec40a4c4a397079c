/*
 * Holds the patient's goal and how fresh it is. `mergeLoadState` covers the request and failure
 * actions, while a success stores the parsed goal along with the fields of `loadedNow`. Actions
 * that may have changed the goal elsewhere only set `shouldUpdate`: they start no load themselves,
 * and the goal at hand stays until a new answer arrives.
 */
import { fieldMap } from '@zelto/utils/fieldMap'
import { type GoalAnswer } from '@zelto/wire/goal'
import { createReducer } from '../createReducer'
import { submitBiometricSuccess } from '../creators/biometrics'
import {
  invalidateGoal,
  loadGoalFailure,
  loadGoalRequest,
  loadGoalSuccess,
  userHasSeenGoal,
} from '../creators/goal'
import { completedTask } from '../creators/tasks'
import { type FreshnessState, loadedNow, neverFetched, mergeLoadState } from '../loadState'
import { type RootState } from '../rootReducer'

const goalFields = fieldMap<GoalAnswer>()({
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

/**
 * `completed_percent` is read apart from the other fields so that a missing value becomes null.
 * With `??`, a real 0 is kept: 0 gives 0, while undefined gives null.
 */
const parseGoal = (answer: GoalAnswer) => ({
  ...goalFields.read(answer),
  completedPercent: answer.completed_percent ?? null,
})

/** The patient's current goal. The back end sends one without a title if the patient has none. */
export type GoalRecord = ReturnType<typeof parseGoal>

export interface GoalSliceState extends FreshnessState {
  goal: GoalRecord | null
}

export const initialGoalState: GoalSliceState = { ...neverFetched, goal: null }

export const goal = createReducer(initialGoalState, mergeOn => {
  mergeLoadState(mergeOn, loadGoalRequest, loadGoalFailure)
  mergeOn(loadGoalSuccess, ({ data }) => ({ ...loadedNow(), goal: parseGoal(data) }))
  // Marks the goal as seen at once, without waiting for another load. If no goal is loaded, null
  // stays null.
  mergeOn(userHasSeenGoal, (_, { goal }) => ({ goal: goal && { ...goal, goalViewed: true } }))
  // After each of these actions the goal may have changed at the back end.
  mergeOn(invalidateGoal, () => ({ shouldUpdate: true }))
  mergeOn(submitBiometricSuccess, () => ({ shouldUpdate: true }))
  mergeOn(completedTask, () => ({ shouldUpdate: true }))
})

export const selectGoal = ({ goal }: RootState) => goal.goal
export const selectGoalError = ({ goal }: RootState) => goal.error
export const selectGoalLoadedAt = ({ goal }: RootState) => goal.lastFetch
export const selectIsFetchingGoal = ({ goal }: RootState) => goal.isFetching
/**
 * Undefined before a goal is loaded, which callers should tell apart from a goal that is loaded
 * but not yet viewed.
 */
export const getGoalViewed = ({ goal }: RootState) => goal.goal?.goalViewed
