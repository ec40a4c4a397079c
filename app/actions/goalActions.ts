import { messages } from '@zelto/translations/messages'
import { isRecord } from '@zelto/utils/values'
import { type GoalAnswer } from '@zelto/wire/goal'
import { reportProgramError } from '../api/apiError'
import { patientApi } from '../api/patientApi'
import { type AsyncAction } from '../store/actions'
import { loadGoalFailure, loadGoalRequest, loadGoalSuccess, userHasSeenGoal } from '../store/creators/goal'
import { isStale } from '../store/loadState'
import { getGoalViewed, selectGoal, selectGoalError } from '../store/slices/goal'
import { load } from './load'
import { sessionCheck } from './sessionCheck'

export const GOAL_ENDPOINT = '/goal'

const FRESH_MS = 3 * 60_000

/** Loads the patient's current goal. Resolves to false if that fails. */
export const fetchGoal = () =>
  load({
    request: loadGoalRequest,
    run: api => api.get<GoalAnswer>(GOAL_ENDPOINT, isRecord),
    success: loadGoalSuccess,
    failure: loadGoalFailure,
    defaultText: messages.goalNotLoaded,
  })

/** Loads the goal if the stored one is stale, or if the last load has failed. */
export const fetchGoalIfNeeded = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const hasFailed = selectGoalError(getState()) !== null
  if (hasFailed || isStale(getState().goal, FRESH_MS)) await dispatch(fetchGoal())
}

/** Tells the back end that the patient has seen the goal, so that it no longer opens by itself. */
export const recordUserHasSeenGoal = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (!selectGoal(getState()) || getGoalViewed(getState())) return
  const isSameSession = sessionCheck(getState)
  try {
    await patientApi(getState()).patch(GOAL_ENDPOINT)
    if (isSameSession()) dispatch(userHasSeenGoal())
  } catch (thrown) {
    // No alert: the goal is still marked as unseen, so the app calls this function again the next time.
    reportProgramError(thrown)
  }
}
