import { messages } from '@zelto/translations/messages'
import { isRecord } from '@zelto/utils/values'
import { type GoalAnswer } from '@zelto/wire/goal'
import { patientApi } from '../api/patientApi'
import { type AsyncAction } from '../store/actions'
import { loadGoalFailure, loadGoalRequest, loadGoalSuccess, userHasSeenGoal } from '../store/creators/goal'
import { isStale } from '../store/loadState'
import { getGoalViewed, selectGoal, selectGoalError } from '../store/slices/goal'
import { load } from './load'
import { sessionCheck } from './sessionCheck'

export const GOAL_ENDPOINT = '/goal'

const FRESH_MS = 3 * 60_000

export const fetchGoal = () =>
  load({
    request: loadGoalRequest,
    run: api => api.get<GoalAnswer>(GOAL_ENDPOINT, isRecord),
    success: loadGoalSuccess,
    failure: loadGoalFailure,
    defaultText: messages.goalNotLoaded,
  })

/** Loads the goal unless the one in the store is fresh. After a failed load it counts as outdated. */
export const fetchGoalIfNeeded = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const hasFailed = selectGoalError(getState()) !== null
  if (hasFailed || isStale(getState().goal, FRESH_MS)) await dispatch(fetchGoal())
}

/** Has the back end remember that the patient has seen the goal. */
export const recordUserHasSeenGoal = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (!selectGoal(getState()) || getGoalViewed(getState())) return
  const isSameSession = sessionCheck(getState)
  try {
    await patientApi(getState()).patch(GOAL_ENDPOINT)
    if (isSameSession()) dispatch(userHasSeenGoal())
  } catch {
    // Not worth an alert: the next call tries again.
  }
}
