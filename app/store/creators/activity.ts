import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** Readings have changed at the back end, so the history and the graphs are loaded again when they are next shown. */
export const invalidateAllHistory = creator(ActionType.INVALIDATE_ALL_HISTORY)
