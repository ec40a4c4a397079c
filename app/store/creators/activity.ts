import { type HistoryDay } from '@zelto/wire/history'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

/** The first page has the newest days. */
export const loadActivityRequest = creator(ActionType.LOAD_ACTIVITY_REQUEST, (isFirstPage: boolean) => ({
  isFirstPage,
}))
/** `nextLink` leads to the page with the days before these. */
export const loadActivitySuccess = creator(
  ActionType.LOAD_ACTIVITY_SUCCESS,
  (data: HistoryDay[], nextLink: string | null, isFirstPage = true) => ({ data, nextLink, isFirstPage }),
)
export const loadActivityFailure = creator(
  ActionType.LOAD_ACTIVITY_FAILURE,
  (error: string, isFirstPage = true) => ({ error, isFirstPage }),
)

/** The back end has new readings. The history and the graphs are loaded again when they are next shown. */
export const invalidateAllHistory = creator(ActionType.INVALIDATE_ALL_HISTORY)
