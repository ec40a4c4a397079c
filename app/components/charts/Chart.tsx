import { Path, Svg } from '@zelto/platform/drawing'
import { Colors } from '@zelto/theme/colors'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ChartGrid, ChartLabels } from './ChartAxes'
import { ChartFlyout } from './ChartFlyout'
import { type ChartFrame, type ChartLayout, layOutChart } from './chartLayout'
import { barsPath, dotsPath, linePath } from './marks'
import { useChartTouch } from './useChartTouch'

const LINE_WIDTH = 3
const GOAL_WIDTH = 4
const GOAL_DASHES = '0, 7'

// A mouse that moves along a chart selects no texts.
const unselectable = { userSelect: 'none' } as ViewStyle

const styles = StyleSheet.create({
  fill: { position: 'absolute', left: 0, top: 0 },
})

export interface ChartPoint {
  date: Date
  value: number
  /** Where a bar begins. */
  from?: number
}

export interface ChartSeries {
  mark: 'dots' | 'line' | 'bars'
  points: ChartPoint[]
  color: string
  selectedColor?: string
  /** The radius of dots, the width of bars. */
  size: number
}

/** What a finger can select. */
export interface ChartStop {
  date: Date
  value: string
  dateText: string
}

const Series = ({
  series,
  selected,
  layout,
}: {
  series: ChartSeries
  selected?: Date
  layout: ChartLayout
}) => {
  const { mark, points, color, selectedColor, size } = series
  const { xOf, yOf } = layout
  const pathOf = mark === 'bars' ? barsPath : dotsPath
  const places = points.map(({ date, value, from }) => ({
    date,
    x: xOf(date),
    y: yOf(value),
    from: yOf(from ?? 0),
  }))
  const touched = places.filter(({ date }) => +date === Number(selected))
  return (
    <>
      {mark === 'line' && <Path d={linePath(places)} fill="none" stroke={color} strokeWidth={LINE_WIDTH} />}
      <Path d={pathOf(places, size)} fill={color} />
      {touched.length > 0 && (
        <Path d={pathOf(touched, mark === 'bars' ? size : size * 1.5)} fill={selectedColor} />
      )}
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

/** A chart over time. A finger that rests on it, a mouse or the arrow keys show the values of one point. */
export const Chart = ({ frame, series, goals = [], stops, label, onHold, legend, cover }: Props) => {
  const [textScale, setTextScale] = useState(1)
  const layout = layOutChart(frame, textScale)
  const { plot, xOf, yOf } = layout
  const [selected, touch] = useChartTouch(
    stops.map(({ date }) => xOf(date)),
    onHold,
  )
  const stop = selected === undefined ? undefined : stops[selected]
  const size = { width: frame.width, height: frame.height }
  return (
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
        <View style={size}>
          <Svg {...size} style={styles.fill}>
            <ChartGrid layout={layout} />
            {series.map((each, index) => (
              <Series key={index} series={each} selected={stop?.date} layout={layout} />
            ))}
            <Path
              d={goals.map(goal => `M${plot.left},${yOf(goal)}H${plot.right}`).join('')}
              stroke={Colors.hydrogenGreen500}
              strokeWidth={GOAL_WIDTH}
              strokeLinecap="round"
              strokeDasharray={GOAL_DASHES}
            />
          </Svg>
          <ChartLabels layout={layout} onTextScale={setTextScale} />
          {stop && <ChartFlyout x={xOf(stop.date)} value={stop.value} date={stop.dateText} layout={layout} />}
        </View>
        {cover}
      </View>
    </View>
  )
}
