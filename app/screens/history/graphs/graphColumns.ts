import { type ChartSeries } from '../../../components/charts/Series'
import { type DatedPoint } from './graphDomain'
import { type GraphRow } from './graphs'

/** The values of one date, one for each series of the graph. Undefined if a series has none. */
export interface GraphColumn {
  date: Date
  values: (number | undefined)[]
}

/** The y axis spans at least this much. Otherwise a change of half a pound would fill the graph. */
const MIN_VALUE_SPAN = 4
/** Two dots of the same date with a smaller difference lie on top of each other. Each is then drawn as half a dot. */
const OVERLAP_DISTANCE = 0.1

/** Groups the points of all series by date, and sorts them. */
export const graphColumns = (pointsOfSeries: DatedPoint[][]) => {
  const columns = new Map<number, GraphColumn>()
  pointsOfSeries.forEach((points, index) =>
    points.forEach(({ dt, val }) => {
      const column = columns.get(+dt) ?? { date: dt, values: pointsOfSeries.map(() => undefined) }
      column.values[index] = val
      columns.set(+dt, column)
    }),
  )
  return [...columns.values()].sort((a, b) => +a.date - +b.date)
}

/** Like `graphColumns`, but without dates that have only the systolic or only the diastolic pressure. */
export const pairBloodPressure = (pointsOfSeries: DatedPoint[][]) =>
  graphColumns(pointsOfSeries).filter(({ values }) => !values.includes(undefined))

/** Returns the values that the y axis spans, including the goals. It begins at 0 if bars begin there. */
export const valueDomain = (
  { mark, isRange, goals = [], levels, y }: GraphRow,
  columns: GraphColumn[],
): [number, number] => {
  if (!columns.length || levels) return y.emptyDomain
  const values = [...goals, ...columns.flatMap(column => column.values.filter(value => value !== undefined))]
  const [low, high] = [Math.min(...values), Math.max(...values)]
  if (mark === 'bars' && !isRange) return [0, high]
  const extension = Math.max(0, MIN_VALUE_SPAN - (high - low)) / 2
  return [low - extension, high + extension]
}

/** Returns the points of the series with this index. With `isRange`, its bars begin at the values of the next series. */
export const chartPoints = (
  columns: GraphColumn[],
  index: number,
  isRange?: boolean,
): ChartSeries['points'] =>
  columns.flatMap(({ date, values }) => {
    const value = values[index]
    const valueOfNextSeries = values[index + 1]
    if (value === undefined) return []
    const overlapsNext =
      valueOfNextSeries !== undefined && Math.abs(value - valueOfNextSeries) < OVERLAP_DISTANCE
    return [{ date, value, from: isRange ? valueOfNextSeries : 0, isLeftHalf: overlapsNext }]
  })
