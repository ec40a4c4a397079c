import { differenceInCalendarDays, startOfDay, subMonths } from '@zelto/utils/days'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { type GraphDataSeries } from '../../../store/slices/graphData'

/** The value of a day, or the average of a month. `dt` is then the first day of the month. */
export interface DatedPoint {
  val: number
  dt: Date
}

/** The series of the store, but with `Date`s instead of texts. */
export type DatedSeries = Record<
  Exclude<keyof GraphDataSeries, 'dateFormat' | 'insights'>,
  DatedPoint[] | null
> &
  Pick<GraphDataSeries, 'insights'>

/** The first day that the graphs, the heading and the insights of the past month are about. */
export const startOfPastMonth = (now = new Date()) => startOfDay(subMonths(now, 1))

/** The dates that the x axis spans. */
export type GraphDomain = [start: Date, end: Date]

/** Returns the dates that the x axis spans: the past month, or all time since the first reading, but at least a year. */
export const determineGraphDomain = (
  timeframe: GraphTimeframe,
  series: Partial<DatedSeries>,
  now = new Date(),
): { x: GraphDomain } => {
  if (timeframe === 'month') return { x: [startOfPastMonth(now), now] }
  const firstDates = Object.values(series)
    .filter(Array.isArray)
    .flatMap((points: DatedPoint[]) => points.slice(0, 1).map(({ dt }) => dt))
  return { x: [new Date(Math.min(+subMonths(now, 12), ...firstDates.map(Number))), now] }
}

const monthOf = (date: Date) => date.getFullYear() * 12 + date.getMonth()

/** Counts the days of the past month, or the months of all time, including the first and the last one. */
export const countColumns = (timeframe: GraphTimeframe, [start, end]: GraphDomain) =>
  1 + (timeframe === 'month' ? differenceInCalendarDays(end, start) : monthOf(end) - monthOf(start))
