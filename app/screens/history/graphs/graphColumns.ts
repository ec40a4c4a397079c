import { type ChartSeries } from '../../../components/charts/Series'
import { type DatedPoint } from './graphDomain'
import { type GraphRow } from './graphs'

/** What the series of a graph have for one date: undefined where one of them has nothing. */
export interface GraphColumn {
  date: Date
  values: (number | undefined)[]
}

/** Without it the least change of a weight would fill the graph. */
const LEAST_SPAN = 4
/** Two dots of the same date that are closer than this are drawn as halves of one. */
const SAME_PLACE = 0.1

/** Brings together the points of the same date, in the order of the dates. */
export const graphColumns = (lists: DatedPoint[][]) => {
  const columns = new Map<number, GraphColumn>()
  lists.forEach((points, index) =>
    points.forEach(({ dt, val }) => {
      const column = columns.get(+dt) ?? { date: dt, values: lists.map(() => undefined) }
      column.values[index] = val
      columns.set(+dt, column)
    }),
  )
  return [...columns.values()].sort((a, b) => +a.date - +b.date)
}

/** A pressure without its other half is left out. */
export const pairBloodPressure = (lists: DatedPoint[][]) =>
  graphColumns(lists).filter(({ values }) => !values.includes(undefined))

/** The range of the values, including the goals. Bars begin at 0, unless they have a lower end of their own. */
export const valueDomain = (
  { mark, isRange, goals = [], levels, y }: GraphRow,
  columns: GraphColumn[],
): [number, number] => {
  if (!columns.length || levels) return y.emptyDomain
  const values = [...goals, ...columns.flatMap(column => column.values.filter(value => value !== undefined))]
  const [low, high] = [Math.min(...values), Math.max(...values)]
  if (mark === 'bars' && !isRange) return [0, high]
  const missing = Math.max(0, LEAST_SPAN - (high - low)) / 2
  return [low - missing, high + missing]
}

/** The points of one series, as the chart draws them. */
export const chartPoints = (
  columns: GraphColumn[],
  index: number,
  isRange?: boolean,
): ChartSeries['points'] =>
  columns.flatMap(({ date, values }) => {
    const [value, next = NaN] = values.slice(index)
    if (value === undefined) return []
    return [{ date, value, from: isRange ? next : 0, isLeftHalf: Math.abs(value - next) < SAME_PLACE }]
  })
