import { DATE_FORMAT, MONTH_FORMAT } from '@zelto/utils/dateFormats'
import { parseDate } from '@zelto/utils/dates'
import { type GraphPoint } from '@zelto/wire/graphData'
import { dequal } from 'dequal'
import { createSelector, lruMemoize, weakMapMemoize } from 'reselect'
import { type GraphDataSeries, getAllTime, getPastMonth } from '../../../store/slices/graphData'
import { type DatedSeries } from './graphDomain'

/** For responses that don't name their format: whether it is "2026-3-2" or, for the average of a month, "2026-3". */
const guessFormat = (date: string) => (date.split('-').length === 3 ? DATE_FORMAT : MONTH_FORMAT)

/**
 * Replaces the texts of all dates (`dt`) by `Date`s. Points without a value (`val`) or a valid date can't be drawn, and are left out.
 */
const parseGraphDataDates = ({ dateFormat, insights, ...series }: GraphDataSeries): DatedSeries => {
  const now = new Date()
  // Parsing is slow, and most series have the same dates. So each date is parsed only once.
  const parseOnce = weakMapMemoize((text: string | null) =>
    parseDate(text, dateFormat || guessFormat(text ?? ''), now),
  )
  const parsePoints = (points: GraphPoint[]) =>
    points
      .filter(point => point?.val != null)
      .map(({ dt, val }) => ({ dt: parseOnce(dt), val }))
      .filter(({ dt }) => !Number.isNaN(+dt))
  const parsedEntries = Object.entries(series).map(([name, points]) => [name, points && parsePoints(points)])
  const datedSeries: Omit<DatedSeries, 'insights'> = Object.fromEntries(parsedEntries)
  return { ...datedSeries, insights }
}

// If another load has returned equal data, the selectors return the same objects, and the graphs aren't drawn again.
const byValue = { memoize: lruMemoize, memoizeOptions: dequal }

export const getAllTimeGraphData = createSelector([getAllTime], parseGraphDataDates, byValue)
export const getPastMonthGraphData = createSelector([getPastMonth], parseGraphDataDates, byValue)
