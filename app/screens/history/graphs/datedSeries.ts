import { DATE_FORMAT, MONTH_FORMAT } from '@zelto/utils/dateFormats'
import { parseDate } from '@zelto/utils/dates'
import { isDeepEqual } from '@zelto/utils/values'
import { type GraphPoint } from '@zelto/wire/graphData'
import { lruMemoize, weakMapMemoize } from 'reselect'
import { type RootState } from '../../../store/rootReducer'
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

/**
 * Differs between time zones. One date alone could be the same in two of them: in winter the clocks of Denver and Phoenix agree, in
 * summer they don't.
 */
const timeZoneKey = () => [0, 6].map(month => +new Date(2024, month)).join()

/**
 * Makes a selector for the series with `Date`s. If another load has returned equal data, it returns the same object, and the graphs
 * aren't drawn again. After a change of the time zone it makes new `Date`s: further west, midnight of the zone before belongs to the
 * previous day, and a month's average to the previous month.
 */
const datedSeriesSelector = (selectSeries: (state: RootState) => GraphDataSeries) => {
  const parseOnce = lruMemoize(
    (series: GraphDataSeries, _timeZone: string) => parseGraphDataDates(series),
    isDeepEqual,
  )
  return (state: RootState) => parseOnce(selectSeries(state), timeZoneKey())
}

export const getAllTimeGraphData = datedSeriesSelector(getAllTime)
export const getPastMonthGraphData = datedSeriesSelector(getPastMonth)
