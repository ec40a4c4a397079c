import { DATE_FORMAT, MONTH_FORMAT } from '@zelto/utils/dateFormats'
import { parseDate } from '@zelto/utils/dates'
import { type GraphPoint } from '@zelto/wire/graphData'
import { dequal } from 'dequal'
import { createSelector, lruMemoize, weakMapMemoize } from 'reselect'
import { type GraphDataSeries, getAllTime, getPastMonth } from '../../../store/slices/graphData'
import { type DatedSeries } from './graphDomain'

/** Dates such as "2026-03-02" are longer than months such as "2026-03". */
const MONTH_LENGTH = 7

/** Replaces the texts of all dates by `Date`s. Points without a value or a valid date can't be drawn, and are left out. */
const parseGraphDataDates = (series: GraphDataSeries) => {
  const now = new Date()
  const formatOf = (text: string) =>
    series.dateFormat || (text.length > MONTH_LENGTH ? DATE_FORMAT : MONTH_FORMAT)
  // Parsing is slow, and most series have the same dates. So each date is parsed only once.
  const dateOf = weakMapMemoize((text: string | null) => parseDate(text, formatOf(text ?? ''), now))
  const datePoints = (points: GraphPoint[]) =>
    points
      .filter(point => point?.val != null)
      .map(({ dt, val }) => ({ dt: dateOf(dt), val }))
      .filter(({ dt }) => !Number.isNaN(+dt))
  return Object.fromEntries(
    Object.entries(series).map(([name, value]) => [name, Array.isArray(value) ? datePoints(value) : value]),
  ) as DatedSeries
}

// If another load has returned equal data, the selectors return the same objects, and the graphs aren't drawn again.
const byValue = { memoize: lruMemoize, memoizeOptions: dequal }

export const getAllTimeGraphData = createSelector([getAllTime], parseGraphDataDates, byValue)
export const getPastMonthGraphData = createSelector([getPastMonth], parseGraphDataDates, byValue)
