import { Path } from '@zelto/platform/drawing'
import { type ChartLayout } from './chartLayout'
import { barsPath, dotsPath, linePath, type Place, squaresPath } from './marks'

const LINE_GRAPH_STROKE_WIDTH = 3
const SCATTER_GRAPH_DOT_SIZE = 5
/** The size of the dots on a line. */
const SCATTER_GRAPH_DOT_SIZE_SMALL = 4
const LEAST_DOT_SIZE = 2.5
/** How much larger a selected dot is than the others. */
const SELECTED_DOT_SCALE = 1.5

interface ChartPoint {
  date: Date
  value: number
  /** The value at which a bar begins: by default 0. Has no meaning for dots and lines. */
  from?: number
  /** Draws only the left half of the dot, so that an earlier dot at the same place stays visible. */
  isLeftHalf?: boolean
}

/** Values over time that are drawn in one colour. */
export interface ChartSeries {
  /** How the points are drawn. A `line` connects dots. */
  mark: 'dots' | 'line' | 'bars'
  points: ChartPoint[]
  /** Draws squares in place of dots. */
  isSquare?: boolean
  color: string
  /** The colour of the points of the selected date. By default it is the same. */
  selectedColor?: string
}

interface Props extends ChartSeries {
  /** The date that the person has selected, if any. */
  selectedDate?: Date
  layout: ChartLayout
}

/** Draws one series of a chart. The points of the selected date get `selectedColor`, and larger dots. */
export const Series = ({
  mark,
  points,
  isSquare,
  color,
  selectedColor = color,
  selectedDate,
  layout,
}: Props) => {
  const { xOf, yOf, columnWidth, barWidth } = layout
  const places = points.map(({ value, from = 0, ...point }) => ({
    ...point,
    x: xOf(point.date),
    y: yOf(value),
    from: yOf(from),
  }))
  const selectedPlaces = places.filter(({ date }) => date.getTime() === selectedDate?.getTime())
  // The more dots there are, the smaller they get, so that each can be seen.
  const largestDotSize = mark === 'line' ? SCATTER_GRAPH_DOT_SIZE_SMALL : SCATTER_GRAPH_DOT_SIZE
  const dotSize = Math.max(LEAST_DOT_SIZE, Math.min(largestDotSize, columnWidth / 2))
  const pathOf = (drawnPlaces: Place[], dotScale = 1) => {
    if (mark === 'bars') return barsPath(drawnPlaces, barWidth)
    const radius = dotSize * dotScale
    return isSquare ? squaresPath(drawnPlaces, radius) : dotsPath(drawnPlaces, radius)
  }
  return (
    <>
      {mark === 'line' && (
        <Path d={linePath(places)} fill="none" stroke={color} strokeWidth={LINE_GRAPH_STROKE_WIDTH} />
      )}
      <Path d={pathOf(places)} fill={color} />
      {selectedPlaces.length > 0 && (
        <Path d={pathOf(selectedPlaces, SELECTED_DOT_SCALE)} fill={selectedColor} />
      )}
    </>
  )
}
