import { Announcement } from '@zelto/platform/announcements/Announcement'
import { Path, Svg } from '@zelto/platform/drawing'
import { Colors } from '@zelto/theme/colors'
import { type ReactNode, useState } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { ChartGrid, ChartLabels } from './ChartAxes'
import { type ChartFrame, layOutChart } from './chartLayout'
import { type FlyoutTexts, GraphFlyout } from './GraphFlyout'
import { type ChartSeries, Series } from './Series'
import { useChartTouch } from './useChartTouch'

const GOAL_WIDTH = 4
const GOAL_DASHES = '0, 7'

// Otherwise a mouse that is dragged along the chart would select the labels as text.
const unselectable = { userSelect: 'none' } as ViewStyle

const styles = StyleSheet.create({
  drawing: { position: 'absolute', left: 0, top: 0 },
})

/** A date that a person can select, with the values of all series. */
interface ChartStop {
  date: Date
  /** The texts of the box that shows the selected values. */
  texts: () => FlyoutTexts
  /** What a screen reader says. */
  spokenText: () => string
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
  // The text size that the person has chosen on the phone. It is measured at the first label that is drawn, and doesn't depend on
  // the layout. So a chart with larger texts is laid out twice, and not again.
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
