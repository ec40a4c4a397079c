import { Colors } from '@zelto/theme/colors'
import { type ChartSeries } from '../../../components/charts/Series'
import { type GraphColumn } from './graphColumns'
import { type GraphRow } from './graphs'

/** How the chart draws the values of each kind of graph. */
export const MARKS = {
  bars: 'bars',
  ranges: 'bars',
  line: 'line',
  levels: 'dots',
} satisfies Record<GraphRow['kind'], ChartSeries['mark']>

/** Two dots of the same date with a smaller difference hide each other. */
const OVERLAP_DISTANCE = 0.1

/** Returns the points of the series with this index. */
const pointsOf = (kind: GraphRow['kind'], columns: GraphColumn[], index: number): ChartSeries['points'] =>
  columns.flatMap(({ date, values }): ChartSeries['points'] => {
    const value = values[index]
    const nextValue = values[index + 1]
    if (value === undefined) return []
    if (kind === 'ranges') return [{ date, value, from: nextValue }]
    // The next series is drawn below this one, so this dot would hide the other. If only its left half is drawn, the right half of the other
    // dot stays visible.
    const isLeftHalf = nextValue !== undefined && Math.abs(value - nextValue) < OVERLAP_DISTANCE
    return [{ date, value, isLeftHalf }]
  })

/** Returns the series that the chart draws for a graph, in the order of drawing. The first series of the graph lies on top. */
export const chartSeries = ({ kind, series }: GraphRow, columns: GraphColumn[]): ChartSeries[] => {
  // A range has two series, such as the upper and the lower blood pressure. Each bar shows both values.
  const drawnSeries = kind === 'ranges' ? series.slice(0, 1) : series
  return drawnSeries
    .map(({ color, selectedColor, isSquare }, index) => ({
      mark: MARKS[kind],
      isSquare,
      color: Colors[color],
      selectedColor: selectedColor && Colors[selectedColor],
      points: pointsOf(kind, columns, index),
    }))
    .reverse()
}
