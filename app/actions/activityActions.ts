import { messages } from '@zelto/translations/messages'
import { type HistoryAnswer } from '@zelto/wire/history'
import { parseURLPath } from '../navigation/parseURLPath'
import { type AsyncAction } from '../store/actions'
import { loadActivityFailure, loadActivityRequest, loadActivitySuccess } from '../store/creators/activity'
import { isStale } from '../store/loadState'
import { type RootState } from '../store/rootReducer'
import { selectActivityIsFetching } from '../store/slices/activity'
import { selectWebsiteURL } from '../store/slices/config'
import { load } from './load'

export const ACTIVITY_ENDPOINT_BASE = '/api/v1/history'
/** The first page: the newest days. */
export const ACTIVITY_ENDPOINT = `${ACTIVITY_ENDPOINT_BASE}?limit=14`

/** After exactly 30 minutes the history still has to be fresh, but `isStale` returns true at exactly `FRESH_MS`. */
const FRESH_MS = 30 * 60_000 + 1

/** Whether the stored history contains the newest readings, as far as the app can know. */
export const selectIsHistoryFresh = ({ activity }: RootState) =>
  !activity.isFetching && !isStale(activity, FRESH_MS)

/** Loads a page of the history: the one that `pageLink` leads to, or else the first one. Does nothing during another load. */
const fetchActivity =
  (pageLink?: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (selectActivityIsFetching(getState())) return
    const path = parseURLPath(selectWebsiteURL(getState()), pageLink) ?? ACTIVITY_ENDPOINT
    const isFirstPage = path === ACTIVITY_ENDPOINT
    await dispatch(
      load({
        request: () => loadActivityRequest(isFirstPage),
        run: api => api.getLists<HistoryAnswer>(path, 'data'),
        success: ({ data, next }) => loadActivitySuccess(data, next, isFirstPage),
        failure: text => loadActivityFailure(text, isFirstPage),
        defaultText: messages.activityNotLoaded,
      }),
    )
  }

/**
 * Loads the page with the days before those in the store, if there are any. If the last load of the first page has failed, it
 * loads that one.
 */
export const fetchMoreActivity = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { lastFetch, nextLink } = getState().activity
  const isFirstPageLoaded = lastFetch > 0
  if (!isFirstPageLoaded) await dispatch(fetchActivity())
  else if (nextLink) await dispatch(fetchActivity(nextLink))
}

/** Loads the newest days unless those in the store are fresh. */
export const fetchActivityIfNeeded = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (isStale(getState().activity, FRESH_MS)) await dispatch(fetchActivity())
}
