/*
 * Builds the actions for loading graph data. All three carry the timeframe, so the state of one
 * timeframe can be kept apart from that of another.
 */
import { type GraphDataResponse, type GraphTimeframe } from '@zelto/wire/graphData'
import { ActionType } from '../actionTypes'
import { creator } from '../creator'
import { type FetchingStatus } from '../fetchingStatus'

/**
 * The fetching status comes from the caller; the action type doesn't fix it.
 */
export const getGraphDataRequest = creator(
  ActionType.GET_GRAPH_DATA_REQUEST,
  (payload: FetchingStatus, timeframe: GraphTimeframe) => ({ payload, timeframe }),
)
export const getGraphDataSuccess = creator(
  ActionType.GET_GRAPH_DATA_SUCCESS,
  (graphData: GraphDataResponse, timeframe: GraphTimeframe) => ({ graphData, timeframe }),
)
export const getGraphDataFailure = creator(
  ActionType.GET_GRAPH_DATA_FAILURE,
  (error: string, timeframe: GraphTimeframe) => ({ error, timeframe }),
)
