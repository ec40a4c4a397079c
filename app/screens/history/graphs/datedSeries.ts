import { parseDate } from '@zelto/utils/dates'
import { type GraphPoint } from '@zelto/wire/graphData'
import { dequal } from 'dequal'
import { createSelector, lruMemoize } from 'reselect'
import { type GraphDataSeries, getAllTime, getPastMonth } from '../../../store/slices/graphData'
import { type DatedSeries } from './graphDomain'

/** Points without a valid date can't be drawn, and are left out. */
const datePoints = (points: GraphPoint[], pattern: string) => {
  const now = new Date()
  return points
    .map(({ dt, val }) => ({ dt: parseDate(dt, pattern, now), val }))
    .filter(({ dt }) => !Number.isNaN(+dt))
}

const parseGraphDataDates = (series: GraphDataSeries) =>
  Object.fromEntries(
    Object.entries(series).map(([name, value]) => [
      name,
      Array.isArray(value) ? datePoints(value, series.dateFormat ?? '') : value,
    ]),
  ) as DatedSeries

// The same data loaded again gives the same result, so the graphs aren't drawn again.
const byValue = { memoize: lruMemoize, memoizeOptions: dequal }

export const getAllTimeGraphData = createSelector([getAllTime], parseGraphDataDates, byValue)
export const getPastMonthGraphData = createSelector([getPastMonth], parseGraphDataDates, byValue)
