// Calculates where the axes, the labels and the points of a chart are. The constants are in points, for texts of the normal size.

import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ScaleLinear, scaleLinear, scaleTime } from 'd3-scale'
import { estimateTextWidth, type Tick, withoutOverlaps } from './ticks'

export const GRAPH_LABEL_FONT_SIZE = FontSize[4]
export const LABEL_HEIGHT = 20
/** The distance between a label and its axis. */
export const LABEL_GAP = Space[3]

const GRAPH_AXIS_Y_WIDTH = 30
const DEFAULT_LEFT = GRAPH_AXIS_Y_WIDTH + Sizes.GUTTER_SIZE
const GRAPH_AXIS_X_HEIGHT = LABEL_HEIGHT + LABEL_GAP
/** About how many labels an axis gets. d3 chooses round values, so there may be a few more or less. */
const GRAPH_AXIS_X_TICK_COUNT = 4
const GRAPH_AXIS_Y_TICK_COUNT = 5
/** A line that is closer to the x axis would look like a part of it. */
const LEAST_LINE_DISTANCE = 4

/** The distance from the ends of the x axis to the first and the last dot. */
const DOT_PADDING = 8
/** The distance from the ends of the x axis to the first and the last bar. */
const BAR_COLUMN_GUTTER = 4
/** The part of a column that its bar fills. The rest is the gap to the next bar. */
const BAR_SHARE = 0.8
const LEAST_BAR_WIDTH = 1

export interface ChartFrame {
  width: number
  /** The height with texts of the normal size. The chart gets higher with larger ones. */
  height: number
  x: {
    domain: [from: Date, to: Date]
    format: (date: Date) => string
    /** How many days or months lie side by side. */
    columns: number
    hasBars?: boolean
  }
  y: {
    domain: [from: number, to: number]
    /** Free space below and above the domain, in points. */
    padding: [below: number, above: number]
    /** The values that get a label. By default they are round values. */
    ticks?: number[]
    /** Formats the labels. By default they are the plain values. */
    format?: (value: number) => string
    /** The font size of the labels. */
    labelSize?: number
  }
  /** The least space to the left of the y axis. Wide labels get more. */
  left?: number
  /** The space to the right of the x axis. */
  right?: number
}

/** Returns the labels of the y axis that can be drawn between the top of the chart and the x axis, which is at `bottom`. */
const yTicksOf = (
  { ticks, format }: ChartFrame['y'],
  yOf: ScaleLinear<number, number>,
  { bottom, lineHeight }: { bottom: number; lineHeight: number },
) => {
  // The axis is longer than the domain, because of the padding below and above it. Labels belong to the whole axis.
  const [lowestValue, highestValue] = [yOf.invert(bottom), yOf.invert(0)]
  const values = ticks ?? scaleLinear().domain([lowestValue, highestValue]).ticks(GRAPH_AXIS_Y_TICK_COUNT)
  // All labels get the same number of decimals, such as 5.0 beside 5.5.
  const decimals = Math.max(...values.map(value => String(value).split('.')[1]?.length ?? 0))
  const allTicks = values.map(value => ({ text: format?.(value) ?? value.toFixed(decimals), at: yOf(value) }))

  const drawableTicks = allTicks.filter(({ at }) => {
    const isLabelInside = at >= lineHeight / 2
    // Without padding, the lowest value lies on the x axis itself. The tolerance is for rounding errors.
    const isOnXAxis = Math.abs(at - bottom) < 0.01
    return isLabelInside && (isOnXAxis || at <= bottom - LEAST_LINE_DISTANCE)
  })
  return withoutOverlaps(drawableTicks, () => lineHeight)
}

/**
 * Divides the x axis into columns, and returns the labels that fit below it. `widthOf` returns the width of a label with the default
 * font size.
 */
const layOutXAxis = (
  { domain, format, columns, hasBars }: ChartFrame['x'],
  { left, right }: { left: number; right: number },
  widthOf: (tick: Tick) => number,
) => {
  const columnWidth = (right - left) / columns
  const barWidth = Math.max(LEAST_BAR_WIDTH, Math.floor(columnWidth * BAR_SHARE))
  // Dates are in the middle of their bars.
  const padding = hasBars ? barWidth / 2 + BAR_COLUMN_GUTTER : DOT_PADDING
  const xOf = scaleTime(domain, [left + padding, right - padding])
  const xTicks = withoutOverlaps(
    xOf.ticks(GRAPH_AXIS_X_TICK_COUNT).map(date => ({ text: format(date), at: xOf(date) })),
    tick => widthOf(tick) + LABEL_GAP,
  )
  return { columnWidth, barWidth, xOf, xTicks }
}

/**
 * Calculates where the parts of a chart are, in points from its left and top edge. `textScale` is the text size that the person
 * has chosen on the phone, relative to the normal one.
 */
export const layOutChart = (
  { width, height: normalHeight, x, y, left = DEFAULT_LEFT, right = Sizes.GUTTER_SIZE }: ChartFrame,
  textScale: number,
) => {
  const widthOf = ({ text }: Tick, fontSize: number = GRAPH_LABEL_FONT_SIZE) =>
    estimateTextWidth(text, fontSize) * textScale
  const lineHeight = LABEL_HEIGHT * textScale
  const height = normalHeight * textScale
  const bottom = height - GRAPH_AXIS_X_HEIGHT * textScale

  const [paddingBelow, paddingAbove] = y.padding
  const yOf = scaleLinear(y.domain, [bottom - paddingBelow, paddingAbove])
  const yTicks = yTicksOf(y, yOf, { bottom, lineHeight })

  const widestLabel = Math.max(0, ...yTicks.map(tick => widthOf(tick, y.labelSize)))
  // The space on the left grows with the texts, because the labels of the y axis stand there. The space on the right is empty.
  const plot = {
    left: Math.max(left * textScale, widestLabel + 2 * LABEL_GAP),
    right: width - right,
    bottom,
  }

  return {
    width,
    height,
    textScale,
    lineHeight,
    widthOf,
    /** The area inside the axes. Its top is the top of the chart. */
    plot,
    yOf,
    yTicks,
    ...layOutXAxis(x, plot, widthOf),
  }
}

export type ChartLayout = ReturnType<typeof layOutChart>

/** Returns the index of the position that is nearest to `x`, or -1 if there are no positions. */
export const nearestIndex = (positions: number[], x: number) => {
  const distances = positions.map(position => Math.abs(position - x))
  return distances.indexOf(Math.min(...distances))
}
