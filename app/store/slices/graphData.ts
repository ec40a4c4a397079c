import { FetchingStatus } from '../fetchingStatus'
import { slice } from '../slice'

const NO_SERIES = {
  dateFormat: null,
  ketones: null,
  weight: null,
  bloodGlucoseAfterMeal: null,
  bloodGlucoseBeforeMeal: null,
  bloodGlucoseMorningFasting: null,
  bloodPressureBottom: null,
  bloodPressureTop: null,
  hunger: null,
  cravings: null,
  mood: null,
  energy: null,
}

/** The values of one timeframe, as they were received. */
export type GraphDataSeries = Record<keyof typeof NO_SERIES, unknown> & { insights?: unknown }

export interface GraphDataSliceState {
  error: string | null
  fetchStatusAll: FetchingStatus
  fetchStatusMonth: FetchingStatus
  allTime: GraphDataSeries
  pastMonth: GraphDataSeries
  lastFetchAll: number
  lastFetchMonth: number
  shouldUpdateAll: boolean
  shouldUpdateMonth: boolean
}

export const initialGraphDataState: GraphDataSliceState = {
  error: null,
  fetchStatusAll: FetchingStatus.IDLE,
  fetchStatusMonth: FetchingStatus.IDLE,
  allTime: NO_SERIES,
  pastMonth: NO_SERIES,
  lastFetchAll: 0,
  lastFetchMonth: 0,
  shouldUpdateAll: true,
  shouldUpdateMonth: true,
}

export const graphData = slice(initialGraphDataState)
