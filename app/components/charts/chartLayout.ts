import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { scaleLinear, scaleTime } from 'd3-scale'

export const GRAPH_LABEL_FONT_SIZE = FontSize[4]
/** The height of a label at the normal font size. */
export const LABEL_HEIGHT = 20
/** Between the labels and what they stand beside. */
export const LABEL_GAP = Space[3]

const GRAPH_AXIS_Y_WIDTH = 30
const LEFT = GRAPH_AXIS_Y_WIDTH + Sizes.GUTTER_SIZE
const GRAPH_AXIS_X_HEIGHT = LABEL_HEIGHT + LABEL_GAP
const GRAPH_AXIS_X_TICK_COUNT = 4
const Y_TICKS = 5
/** A line that is closer to the x axis would look like a part of it. */
const LEAST_DISTANCE = 4
/** The most that a letter takes, as a part of its font size. */
const LETTER_WIDTH = 0.54
const OTHER_WIDTHS: Partial<Record<string, number>> = {
  ...Object.fromEntries([..." '.,/ijlt"].map(letter => [letter, 0.35])),
  ...Object.fromEntries([...'mwMW'].map(letter => [letter, 0.85])),
}
/** From the first and the last dot or bar to the end of the axis. */
const X_PADDING = 8
const BAR_COLUMN_GUTTER = 4
/** How much of its place a bar fills: the rest is the gap to the next one. */
const BAR_SHARE = 0.8
const LEAST_BAR_WIDTH = 1

/** A label with its line: `at` is how far it is from the left or from the top. */
interface Tick {
  text: string
  at: number
}

export interface ChartFrame {
  width: number
  /** At the normal font size. */
  height: number
  x: {
    domain: [from: Date, to: Date]
    format: (date: Date) => string
    /** How many days or months stand side by side. */
    columns: number
    hasBars?: boolean
  }
  y: {
    domain: [from: number, to: number]
    /** Free space below and above the domain, in points. */
    padding: [below: number, above: number]
    ticks?: number[]
    /** Without it the labels are the values. */
    format?: (value: number) => string
    labelSize?: number
  }
  /** The least room for the labels of the y axis. */
  left?: number
  right?: number
}

/** Keeps every tick, or every second, or every third and so on, so that no label comes close to the next. */
const spreadTicks = (ticks: Tick[], sizeOf: (tick: Tick) => number, step = 1): Tick[] => {
  const kept = ticks.filter((_, index) => index % step === 0)
  const isTight = kept.some((tick, index) => {
    const last = kept[index - 1]
    return last && Math.abs(tick.at - last.at) < (sizeOf(tick) + sizeOf(last)) / 2
  })
  return isTight ? spreadTicks(ticks, sizeOf, step + 1) : kept
}

const textWidth = (text: string) =>
  [...text].reduce((sum, letter) => sum + (OTHER_WIDTHS[letter] ?? LETTER_WIDTH), 0)

/**
 * Where everything in a chart is. `textScale` is how much larger than normal the person wants texts: the chart grows
 * with them.
 */
export const layOutChart = (
  { width, height: normalHeight, x, y, left = LEFT, right = Sizes.GUTTER_SIZE }: ChartFrame,
  textScale: number,
) => {
  const widthOf = ({ text }: Tick, size: number = GRAPH_LABEL_FONT_SIZE) => textWidth(text) * size * textScale
  const lineHeight = LABEL_HEIGHT * textScale
  const height = normalHeight * textScale
  const bottom = height - GRAPH_AXIS_X_HEIGHT * textScale

  const yOf = scaleLinear(y.domain, [bottom - y.padding[0], y.padding[1]])
  const values = y.ticks ?? scaleLinear([yOf.invert(bottom), yOf.invert(0)], []).ticks(Y_TICKS)
  const decimals = Math.max(...values.map(value => String(value).split('.')[1]?.length ?? 0))
  const yTicks = spreadTicks(
    values
      .map(value => ({ text: y.format?.(value) ?? value.toFixed(decimals), at: yOf(value) }))
      .filter(({ at }) => at >= lineHeight / 2 && (at === bottom || at <= bottom - LEAST_DISTANCE)),
    () => lineHeight,
  )
  const widest = Math.max(0, ...yTicks.map(tick => widthOf(tick, y.labelSize)))
  const plot = { left: Math.max(left * textScale, widest + 2 * LABEL_GAP), right: width - right, bottom }

  const columnWidth = (plot.right - plot.left) / x.columns
  const barWidth = Math.max(LEAST_BAR_WIDTH, Math.floor(columnWidth * BAR_SHARE))
  const padding = x.hasBars ? barWidth / 2 + BAR_COLUMN_GUTTER : X_PADDING
  const xOf = scaleTime(x.domain, [plot.left + padding, plot.right - padding])
  const xTicks = spreadTicks(
    xOf.ticks(GRAPH_AXIS_X_TICK_COUNT).map(date => ({ text: x.format(date), at: xOf(date) })),
    tick => widthOf(tick) + LABEL_GAP,
  )
  return {
    width,
    height,
    textScale,
    lineHeight,
    widthOf,
    plot,
    columnWidth,
    barWidth,
    xOf,
    yOf,
    xTicks,
    yTicks,
  }
}

export type ChartLayout = ReturnType<typeof layOutChart>

/** The index of the place that is nearest to a finger; -1 if there are none. */
export const nearestIndex = (places: number[], at: number) => {
  const distances = places.map(place => Math.abs(place - at))
  return distances.indexOf(Math.min(...distances))
}
