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
/** How much larger a selected dot is than the others. */
const SELECTED_DOT_SCALE = 1.5

// Otherwise a mouse that is dragged along the chart would select the labels as text.
const unselectable = { userSelect: 'none' } as ViewStyle

const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, top: 0 },
})

interface ChartPoint {
  date: Date
  value: number
  /** The value at which a bar begins. */
  from?: number
  /** Draws only the left half of the dot, so that an earlier dot at the same place stays visible. */
  isLeftHalf?: boolean
}

export interface ChartSeries {
  /** How the points are drawn. A `line` connects dots. */
  mark: 'dots' | 'line' | 'bars'
  points: ChartPoint[]
  color: string
  selectedColor?: string
}

/** A date that a person can select, with the values of all series. */
interface ChartStop {
  date: Date
  /** The texts of the box that shows the selected values. */
  texts: () => FlyoutTexts
  /** What a screen reader says. */
  spokenText: () => string
}

interface SeriesProps extends ChartSeries {
  selectedDate?: Date
  layout: ChartLayout
}

const Series = ({ mark, points, color, selectedColor, selectedDate, layout }: SeriesProps) => {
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
  const pathOf = (drawnPlaces: Place[], dotScale = 1) =>
    mark === 'bars' ? barsPath(drawnPlaces, barWidth) : dotsPath(drawnPlaces, dotSize * dotScale)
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

interface Props {
  frame: ChartFrame
  /** Drawn in this order, so later ones lie above earlier ones. */
  series: ChartSeries[]
  /** Values that are marked by a dotted line. */
  goals?: number[]
  /** Sorted by date. */
  stops: ChartStop[]
  /** What a screen reader says of the whole chart. */
  label: string
  /** Called when a finger begins and ends to select dates: the page must not scroll meanwhile. */
  onHold: (isHeld: boolean) => void
  /** Shown above the chart. */
  legend?: ReactNode
  /** Drawn on top of the chart and its legend. */
  cover?: ReactNode
}

/** A chart of values over time. People select a date by a finger, a mouse or the arrow keys, and see its values in a box. */
export const Chart = ({ frame, series, goals = [], stops, label, onHold, legend, cover }: Props) => {
  const [textScale, setTextScale] = useState(1)
  const layout = layOutChart(frame, textScale)
  const { width, height, plot, xOf, yOf } = layout
  const [selectedIndex, touchHandlers] = useChartTouch(
    stops.map(({ date }) => xOf(date)),
    onHold,
  )
  const selectedStop = selectedIndex === undefined ? undefined : stops[selectedIndex]
  return (
    <>
      <View
        accessible
        role="img"
        aria-label={label}
        tabIndex={stops.length ? 0 : undefined}
        style={unselectable}
        {...touchHandlers}
      >
        <View pointerEvents="none">
          {legend}
          <View style={{ width, height }}>
            <Svg width={width} height={height} style={styles.drawing}>
              <ChartGrid layout={layout} />
              {series.map((each, index) => (
                <Series key={index} {...each} selectedDate={selectedStop?.date} layout={layout} />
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
            {selectedStop && (
              <GraphFlyout {...selectedStop.texts()} x={xOf(selectedStop.date)} layout={layout} />
            )}
          </View>
          {cover}
        </View>
      </View>
      {/* Screen readers ignore everything inside the element with the role `img`, so this is outside of it. */}
      {stops.length > 0 && <Announcement text={selectedStop?.spokenText() ?? ''} />}
    </>
  )
}
