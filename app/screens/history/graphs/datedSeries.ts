import { DATE_FORMAT, MONTH_FORMAT } from '@zelto/utils/dateFormats'
import { parseDate } from '@zelto/utils/dates'
import { type GraphPoint } from '@zelto/wire/graphData'
import { dequal } from 'dequal'
import { createSelector, lruMemoize, weakMapMemoize } from 'reselect'
import { type GraphDataSeries, getAllTime, getPastMonth } from '../../../store/slices/graphData'
import { type DatedSeries } from './graphDomain'

const parseGraphDataDates = (series: GraphDataSeries) => {
  const now = new Date()
  const patternOf = (text: string) => series.dateFormat || (text.length > 7 ? DATE_FORMAT : MONTH_FORMAT)
  // The series have mostly the same dates, and each takes long to parse.
  const dateOf = weakMapMemoize((text: string | null) => parseDate(text, patternOf(text ?? ''), now))
  /** Points without a value or a valid date can't be drawn, and are left out. */
  const datePoints = (points: GraphPoint[]) =>
    points
      .filter(point => point?.val != null)
      .map(({ dt, val }) => ({ dt: dateOf(dt), val }))
      .filter(({ dt }) => !Number.isNaN(+dt))
  return Object.fromEntries(
    Object.entries(series).map(([name, value]) => [name, Array.isArray(value) ? datePoints(value) : value]),
  ) as DatedSeries
}

// The same data loaded again gives the same result, so the graphs aren't drawn again.
const byValue = { memoize: lruMemoize, memoizeOptions: dequal }

export const getAllTimeGraphData = createSelector([getAllTime], parseGraphDataDates, byValue)
export const getPastMonthGraphData = createSelector([getPastMonth], parseGraphDataDates, byValue)
