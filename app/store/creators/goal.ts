import { type GoalAnswer } from '@zelto/wire/goal'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const loadGoalRequest = creator(ActionType.LOAD_GOAL_REQUEST)
export const loadGoalSuccess = creator(ActionType.LOAD_GOAL_SUCCESS, (data: GoalAnswer) => ({ data }))
export const loadGoalFailure = creator(ActionType.LOAD_GOAL_FAILURE, (error: string) => ({ error }))

/** The goal may have changed at the back end, so it is loaded again when it is next shown. */
export const invalidateGoal = creator(ActionType.INVALIDATE_GOAL)
export const userHasSeenGoal = creator(ActionType.USER_HAS_SEEN_GOAL)
