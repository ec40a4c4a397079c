import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { scaleLinear, scaleTime } from 'd3-scale'

export const LABEL_SIZE = FontSize[4]
/** The height of a label at the normal font size. */
export const LABEL_HEIGHT = 20
/** Between the labels and what they stand beside. */
export const LABEL_GAP = Space[3]

const LEFT = 30 + Sizes.GUTTER_SIZE
const BOTTOM = 28
const X_TICKS = 4
const Y_TICKS = 5
/** No text of several letters is wider than this for each of them, as a part of its font size. */
const LETTER_WIDTH = 0.5

/** A label with its line: `at` is how far it is from the left or from the top. */
export interface Tick {
  text: string
  at: number
}

interface Axis<Value> {
  domain: [from: Value, to: Value]
  /** How far the ends of the domain are from those of the axis, in points. */
  padding: [from: number, to: number]
  ticks?: Value[]
  format: (value: Value) => string
}

export interface ChartFrame {
  width: number
  height: number
  x: Axis<Date>
  y: Axis<number>
  yLabelSize?: number
  /** The least room for the labels of the y axis. */
  left?: number
  right?: number
}

const labelWidth = ({ text }: Tick, size: number) => text.length * size * LETTER_WIDTH

/** Keeps every tick, or every second, or every third and so on, so that no label comes close to the next. */
export const spreadTicks = (ticks: Tick[], sizeOf: (tick: Tick) => number, step = 1): Tick[] => {
  const kept = ticks.filter((_, index) => index % step === 0)
  const isTight = kept.some((tick, index) => {
    const last = kept[index - 1]
    return last && Math.abs(tick.at - last.at) < (sizeOf(tick) + sizeOf(last)) / 2
  })
  return isTight ? spreadTicks(ticks, sizeOf, step + 1) : kept
}

/** Where everything in a chart is. `textScale` is how much larger than normal the person wants texts. */
export const layOutChart = (
  { width, height, x, y, yLabelSize = LABEL_SIZE, left = LEFT, right = Sizes.GUTTER_SIZE }: ChartFrame,
  textScale: number,
) => {
  const lineHeight = LABEL_HEIGHT * textScale
  const bottom = height - BOTTOM * textScale
  const yOf = scaleLinear(y.domain, [bottom - y.padding[0], y.padding[1]])
  const values = y.ticks ?? scaleLinear([yOf.invert(bottom), yOf.invert(0)], []).ticks(Y_TICKS)
  const yTicks = spreadTicks(
    values
      .map(value => ({ text: y.format(value), at: yOf(value) }))
      .filter(({ at }) => at >= lineHeight / 2 && at <= bottom),
    () => lineHeight,
  )
  const widest = Math.max(0, ...yTicks.map(tick => labelWidth(tick, yLabelSize * textScale)))
  const plot = { left: Math.max(left * textScale, widest + LABEL_GAP), right: width - right, top: 0, bottom }

  const xOf = scaleTime(x.domain, [plot.left + x.padding[0], plot.right - x.padding[1]])
  const xLabelWidth = (tick: Tick) => labelWidth(tick, LABEL_SIZE * textScale)
  const xTicks = spreadTicks(
    (x.ticks ?? xOf.ticks(X_TICKS)).map(date => ({ text: x.format(date), at: xOf(date) })),
    tick => xLabelWidth(tick) + LABEL_GAP,
  )
  return { width, height, textScale, plot, xOf, yOf, xTicks, yTicks, lineHeight, xLabelWidth, yLabelSize }
}

export type ChartLayout = ReturnType<typeof layOutChart>

/** The index of the place that is nearest to a finger; -1 if there are none. */
export const nearestIndex = (places: number[], at: number) => {
  const distances = places.map(place => Math.abs(place - at))
  return distances.indexOf(Math.min(...distances))
}
