import { differenceInCalendarDays, startOfDay, subMonths } from '@zelto/utils/days'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { type GraphDataSeries } from '../../../store/slices/graphData'

/** A value with its day, or with the first day of its month. */
export interface DatedPoint {
  val: number
  dt: Date
}

/** The series of a timeframe as the store has them, but each point with a date in place of its text. */
export type DatedSeries = Record<
  Exclude<keyof GraphDataSeries, 'dateFormat' | 'insights'>,
  DatedPoint[] | null
> &
  Pick<GraphDataSeries, 'insights'>

/** Where the past month begins: for its graphs, its heading and its insights. */
export const startOfPastMonth = (now = new Date()) => startOfDay(subMonths(now, 1))

export type GraphDomain = [start: Date, end: Date]

/** The dates that the x axis spans. Over all time that is at least a year. */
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

/** How many days or months a graph has, including those in which it begins and ends. */
export const countColumns = (timeframe: GraphTimeframe, [start, end]: GraphDomain) =>
  1 + (timeframe === 'month' ? differenceInCalendarDays(end, start) : monthOf(end) - monthOf(start))
