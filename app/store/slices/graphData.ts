import { captureMessage } from '@zelto/platform/crashReporter'
import { DATE_FORMAT, DATE_FORMAT_SERVER, MONTH_FORMAT, MONTH_FORMAT_SERVER } from '@zelto/utils/dateFormats'
import { fieldMap } from '@zelto/utils/fieldMap'
import { type GraphDataResponse, type GraphPoint, type GraphTimeframe } from '@zelto/wire/graphData'
import { createReducer } from '../createReducer'
import { invalidateAllHistory } from '../creators/activity'
import { submitBiometricSuccess } from '../creators/biometrics'
import { getGraphDataFailure, getGraphDataRequest, getGraphDataSuccess } from '../creators/graphData'
import { FetchingStatus } from '../fetchingStatus'
import { type RootState } from '../rootReducer'

const POINTS = {
  ketones: 'ketones',
  weight: 'weight_lbs',
  bloodGlucoseAfterMeal: 'blood_glucose_after_meal',
  bloodGlucoseBeforeMeal: 'blood_glucose_before_meal',
  bloodGlucoseMorningFasting: 'blood_glucose_morning_fasting',
  bloodPressureBottom: 'blood_pressure_bottom',
  bloodPressureTop: 'blood_pressure_top',
  hunger: 'hunger',
  cravings: 'cravings',
  mood: 'mood',
  energy: 'energy',
} as const

/** The fields of the answer that are lists of points. */
export const SERIES = Object.values(POINTS)

/** The values of one timeframe. All are null before the first load. */
export type GraphDataSeries = Record<keyof typeof POINTS, GraphPoint[] | null> & {
  /** The pattern of the points' dates. */
  dateFormat?: string | null
  insights?: GraphDataResponse['insights']
}

export interface GraphDataSliceState {
  error: string | null
  fetchStatusAll: FetchingStatus
  fetchStatusMonth: FetchingStatus
  allTime: GraphDataSeries
  pastMonth: GraphDataSeries
  lastFetchAll: number
  lastFetchMonth: number
  /** Whether readings were added since the last load was started. */
  shouldUpdateAll: boolean
  shouldUpdateMonth: boolean
}

const notLoaded = Object.fromEntries(
  ['dateFormat', ...Object.keys(POINTS)].map(name => [name, null]),
) as unknown as GraphDataSeries

export const initialGraphDataState: GraphDataSliceState = {
  error: null,
  fetchStatusAll: FetchingStatus.IDLE,
  fetchStatusMonth: FetchingStatus.IDLE,
  allTime: notLoaded,
  pastMonth: notLoaded,
  lastFetchAll: 0,
  lastFetchMonth: 0,
  shouldUpdateAll: true,
  shouldUpdateMonth: true,
}

const PATTERNS: Record<string, string> = {
  [DATE_FORMAT_SERVER]: DATE_FORMAT,
  [MONTH_FORMAT_SERVER]: MONTH_FORMAT,
}

/** The pattern of date-fns for a format of the back end. An unknown format is reported and stays as it is. */
const patternOf = (format: string | undefined) => {
  const pattern = format && PATTERNS[format.toUpperCase()]
  if (format && !pattern)
    captureMessage('unknown date-time formatting string', {
      level: 'warning',
      extra: { formatString: format },
    })
  return pattern || format
}

const pointFields = fieldMap<GraphDataResponse>()(POINTS)

const parseGraphData = (answer: GraphDataResponse): GraphDataSeries => ({
  ...pointFields.read(answer),
  dateFormat: patternOf(answer.dt_format),
  insights: answer.insights,
})

/** The names of the state's fields for each timeframe. */
const FIELDS = {
  all: {
    status: 'fetchStatusAll',
    series: 'allTime',
    lastFetch: 'lastFetchAll',
    shouldUpdate: 'shouldUpdateAll',
  },
  month: {
    status: 'fetchStatusMonth',
    series: 'pastMonth',
    lastFetch: 'lastFetchMonth',
    shouldUpdate: 'shouldUpdateMonth',
  },
} as const satisfies Record<GraphTimeframe, object>

type Changes = Partial<GraphDataSliceState>

export const graphData = createReducer(initialGraphDataState, mergeOn => {
  // `shouldUpdate` is cleared now and not by the answer, which may lack a reading that is saved while it is on its way.
  mergeOn(getGraphDataRequest, ({ payload, timeframe }): Changes => ({
    [FIELDS[timeframe].status]: payload,
    [FIELDS[timeframe].shouldUpdate]: false,
  }))
  mergeOn(getGraphDataSuccess, ({ graphData, timeframe }): Changes => {
    const fields = FIELDS[timeframe]
    return {
      [fields.status]: FetchingStatus.LOADED,
      [fields.series]: parseGraphData(graphData),
      [fields.lastFetch]: Date.now(),
    }
  })
  mergeOn(getGraphDataFailure, ({ error, timeframe }): Changes => ({
    [FIELDS[timeframe].status]: FetchingStatus.ERROR,
    [FIELDS[timeframe].lastFetch]: 0,
    error,
  }))
  mergeOn(invalidateAllHistory, () => ({ shouldUpdateAll: true, shouldUpdateMonth: true }))
  mergeOn(submitBiometricSuccess, () => ({ shouldUpdateAll: true, shouldUpdateMonth: true }))
})

/** Whether the data of a timeframe is loaded, and how fresh it is. */
export const selectGraphLoad = ({ graphData }: RootState, timeframe: GraphTimeframe) => {
  const { status, lastFetch, shouldUpdate } = FIELDS[timeframe]
  return {
    status: graphData[status],
    lastFetch: graphData[lastFetch],
    shouldUpdate: graphData[shouldUpdate],
  }
}
export const getAllTime = ({ graphData }: RootState) => graphData.allTime
export const getPastMonth = ({ graphData }: RootState) => graphData.pastMonth
