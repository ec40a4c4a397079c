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

/** After exactly 30 minutes the history is still fresh. */
const FRESH_MS = 30 * 60_000 + 1

/** Whether the history in the store has the newest readings, as far as the app can know. */
export const selectIsHistoryFresh = ({ activity }: RootState) =>
  !activity.isFetching && !isStale(activity, FRESH_MS)

/** Loads the page with this address, or else the first one. Does nothing during another load. */
const fetchActivity =
  (link?: string | null): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (selectActivityIsFetching(getState())) return
    const path = parseURLPath(selectWebsiteURL(getState()), link) ?? ACTIVITY_ENDPOINT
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

/** Loads the days before those in the store. If the newest ones couldn't be loaded, it tries those again. */
export const fetchMoreActivity = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { lastFetch, nextLink } = getState().activity
  await dispatch(fetchActivity(lastFetch ? nextLink : null))
}

/** Loads the newest days unless those in the store are fresh. */
export const fetchActivityIfNeeded = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (isStale(getState().activity, FRESH_MS)) await dispatch(fetchActivity())
}
