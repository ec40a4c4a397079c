import { messages } from '@zelto/translations/messages'
import { type GraphDataResponse, type GraphTimeframe } from '@zelto/wire/graphData'
import { GRAPH_ENDPOINT } from '../api/endpoints'
import { type AsyncAction } from '../store/actions'
import { getGraphDataFailure, getGraphDataRequest, getGraphDataSuccess } from '../store/creators/graphData'
import { FetchingStatus } from '../store/fetchingStatus'
import { selectGraphLoad, SERIES } from '../store/slices/graphData'
import { load } from './load'

const FRESH_MS = 30 * 60_000

/** Loads the graphs of all kinds of readings for a timeframe. Resolves to false if that fails. */
export const fetchGraphData = (timeframe: GraphTimeframe, showsAlert = true) =>
  load({
    request: () => getGraphDataRequest(FetchingStatus.LOADING, timeframe),
    run: api => api.getLists<GraphDataResponse>(`${GRAPH_ENDPOINT}/${timeframe}?includeInsights`, ...SERIES),
    success: answer => getGraphDataSuccess(answer, timeframe),
    failure: text => getGraphDataFailure(text, timeframe),
    defaultText: messages.graphDataNotLoaded,
    showsAlert,
  })

/** Loads the graphs of a timeframe unless they are fresh or being loaded. */
export const fetchGraphDataIfNeeded =
  (timeframe: GraphTimeframe, showsAlert?: boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { status, lastFetch, shouldUpdate } = selectGraphLoad(getState(), timeframe)
    const isStale = shouldUpdate || Date.now() - lastFetch > FRESH_MS
    if (isStale && status !== FetchingStatus.LOADING) await dispatch(fetchGraphData(timeframe, showsAlert))
  }
