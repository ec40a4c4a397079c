import { Announcement } from '@zelto/platform/announcements/Announcement'
import { Path, Svg } from '@zelto/platform/drawing'
import { Colors } from '@zelto/theme/colors'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ChartGrid, ChartLabels } from './ChartAxes'
import { type ChartFrame, type ChartLayout, layOutChart } from './chartLayout'
import { type FlyoutTexts, GraphFlyout } from './GraphFlyout'
import { barsPath, dotsPath, linePath, type Place } from './marks'
import { useChartTouch } from './useChartTouch'

const LINE_GRAPH_STROKE_WIDTH = 3
const SCATTER_GRAPH_DOT_SIZE = 5
const SCATTER_GRAPH_DOT_SIZE_SMALL = 4
const LEAST_DOT_SIZE = 2.5
const GOAL_WIDTH = 4
const GOAL_DASHES = '0, 7'
/** How much larger the selected dot is. */
const SELECTED = 1.5

// A mouse that moves along a chart selects no texts.
const unselectable = { userSelect: 'none' } as ViewStyle

const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, top: 0 },
})

interface ChartPoint {
  date: Date
  value: number
  /** The value at which a bar begins. */
  from?: number
  /** Whether it shares its place with a dot that is drawn before it. */
  isHalf?: boolean
}

export interface ChartSeries {
  /** A line has dots, too. */
  mark: 'dots' | 'line' | 'bars'
  points: ChartPoint[]
  color: string
  selectedColor?: string
}

/** What a finger can select. */
interface ChartStop {
  date: Date
  /** What the flyout says. */
  texts: () => FlyoutTexts
  /** What a screen reader says. */
  spokenText: () => string
}

interface SeriesProps extends ChartSeries {
  selected?: Date
  layout: ChartLayout
}

const Series = ({ mark, points, color, selectedColor, selected, layout }: SeriesProps) => {
  const { xOf, yOf, columnWidth, barWidth } = layout
  const places = points.map(({ value, from = 0, ...point }) => ({
    ...point,
    x: xOf(point.date),
    y: yOf(value),
    from: yOf(from),
  }))
  const touched = places.filter(({ date }) => +date === Number(selected))
  // Many dots in a row get smaller, so that each can be seen.
  const largest = mark === 'line' ? SCATTER_GRAPH_DOT_SIZE_SMALL : SCATTER_GRAPH_DOT_SIZE
  const dotSize = Math.max(LEAST_DOT_SIZE, Math.min(largest, columnWidth / 2))
  const pathOf = (some: Place[], scale = 1) =>
    mark === 'bars' ? barsPath(some, barWidth) : dotsPath(some, dotSize * scale)
  return (
    <>
      {mark === 'line' && (
        <Path d={linePath(places)} fill="none" stroke={color} strokeWidth={LINE_GRAPH_STROKE_WIDTH} />
      )}
      <Path d={pathOf(places)} fill={color} />
      {touched.length > 0 && <Path d={pathOf(touched, SELECTED)} fill={selectedColor} />}
    </>
  )
}

interface Props {
  frame: ChartFrame
  /** In the order in which they are drawn. */
  series: ChartSeries[]
  /** Values that are marked by a dotted line. */
  goals?: number[]
  /** In the order of their dates. */
  stops: ChartStop[]
  /** What a screen reader says of the whole chart. */
  label: string
  onHold: (isHeld: boolean) => void
  /** Stands above the chart. */
  legend?: ReactNode
  /** Lies over all of it. */
  cover?: ReactNode
}

/** A chart over time. A finger that rests on it, a mouse or the arrow keys show the values of one date. */
export const Chart = ({ frame, series, goals = [], stops, label, onHold, legend, cover }: Props) => {
  const [textScale, setTextScale] = useState(1)
  const layout = layOutChart(frame, textScale)
  const { width, height, plot, xOf, yOf } = layout
  const [selected, touch] = useChartTouch(
    stops.map(({ date }) => xOf(date)),
    onHold,
  )
  const stop = selected === undefined ? undefined : stops[selected]
  return (
    <>
      <View
        accessible
        role="img"
        aria-label={label}
        tabIndex={stops.length ? 0 : undefined}
        style={unselectable}
        {...touch}
      >
        <View pointerEvents="none">
          {legend}
          <View style={{ width, height }}>
            <Svg width={width} height={height} style={styles.drawing}>
              <ChartGrid layout={layout} />
              {series.map((each, index) => (
                <Series key={index} {...each} selected={stop?.date} layout={layout} />
              ))}
              <Path
                d={goals.map(goal => `M${plot.left},${yOf(goal)}H${plot.right}`).join('')}
                stroke={Colors.hydrogenGreen500}
                strokeWidth={GOAL_WIDTH}
                strokeLinecap="round"
                strokeDasharray={GOAL_DASHES}
              />
            </Svg>
            <ChartLabels layout={layout} labelSize={frame.y.labelSize} onTextScale={setTextScale} />
            {stop && <GraphFlyout {...stop.texts()} x={xOf(stop.date)} layout={layout} />}
          </View>
          {cover}
        </View>
      </View>
      {/* Outside of the picture, whose parts a screen reader doesn't know. */}
      {stops.length > 0 && <Announcement text={stop?.spokenText() ?? ''} />}
    </>
  )
}
