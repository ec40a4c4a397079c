import { type DatedPoint } from './graphDomain'
import { type GraphRow } from './graphs'

/** The values of one date, one for each series of the graph. Undefined if a series has none. */
export interface GraphColumn {
  date: Date
  values: (number | undefined)[]
}

/** The y axis spans at least this much. Otherwise a change of half a pound would fill the graph. */
const MIN_VALUE_SPAN = 4

/** Leaves out the dates that lack one end of the range: a blood pressure is always a pair of values. */
const pairBloodPressure = (columns: GraphColumn[]) =>
  columns.filter(({ values }) => !values.includes(undefined))

/**
 * Groups the points of all series by date, and sorts them. In a graph of ranges, such as blood pressures, dates without both ends of the
 * range are left out.
 */
export const graphColumns = ({ kind }: Pick<GraphRow, 'kind'>, pointsOfSeries: DatedPoint[][]) => {
  const columns = new Map<number, GraphColumn>()
  pointsOfSeries.forEach((points, index) =>
    points.forEach(({ dt, val }) => {
      const column = columns.get(+dt) ?? { date: dt, values: pointsOfSeries.map(() => undefined) }
      column.values[index] = val
      columns.set(+dt, column)
    }),
  )
  const sortedColumns = [...columns.values()].sort((a, b) => +a.date - +b.date)
  return kind === 'ranges' ? pairBloodPressure(sortedColumns) : sortedColumns
}

/** Whether a graph has enough points, or has to say that there is no data. */
export const hasGraphData = ({ kind }: GraphRow, pointsOfSeries: DatedPoint[][]) => {
  const hasPoints = (points: DatedPoint[]) => points.length > 0
  // Ranges and levels are pairs that belong together, such as mood and energy. The other graphs may lack a series.
  const needsAllSeries = kind === 'ranges' || kind === 'levels'
  return needsAllSeries ? pointsOfSeries.every(hasPoints) : pointsOfSeries.some(hasPoints)
}

interface ValueAxis {
  domain: [number, number]
  /** The values with a label. By default, the chart chooses them. */
  ticks?: number[]
}

/** Returns what the y axis spans: all values and goals. Levels and graphs without values have a fixed axis. */
export const valueAxis = ({ kind, goals = [], y }: GraphRow, columns: GraphColumn[]): ValueAxis => {
  if (kind === 'levels' || !columns.length) return y.fixedAxis
  const values = [...goals, ...columns.flatMap(column => column.values.filter(value => value !== undefined))]
  const [low, high] = [Math.min(...values), Math.max(...values)]
  // Bars begin at 0.
  if (kind === 'bars') return { domain: [0, high] }
  const extension = Math.max(0, MIN_VALUE_SPAN - (high - low)) / 2
  return { domain: [low - extension, high + extension] }
}
