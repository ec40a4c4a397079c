import { Group, Path } from '@zelto/platform/drawing'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { type LayoutChangeEvent, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { type ChartLayout, GRAPH_LABEL_FONT_SIZE, LABEL_GAP, LABEL_HEIGHT } from './chartLayout'

const styles = StyleSheet.create({
  label: { position: 'absolute' },
  text: { fontSize: GRAPH_LABEL_FONT_SIZE, lineHeight: LABEL_HEIGHT },
})

/** The lines of the axes, and one across the chart for each label. */
export const ChartGrid = ({ layout: { plot, xTicks, yTicks } }: { layout: ChartLayout }) => (
  <Group stroke={Colors.carbonGray400} strokeWidth={1} strokeLinecap="round" fill="none">
    <Path d={yTicks.map(({ at }) => `M${plot.left},${at}H${plot.right}`).join('')} />
    <Path d={`M${plot.left},0V${plot.bottom}H${plot.right}`} />
    <Path
      d={xTicks.map(({ at }) => `M${at},0V${plot.bottom}`).join('')}
      opacity={0.8}
      strokeDasharray="3,3"
    />
  </Group>
)

interface LabelProps {
  text: string
  style: ViewStyle
  textStyle: TextStyle
  onLayout?: (event: LayoutChangeEvent) => void
}

const Label = ({ text, style, textStyle, onLayout }: LabelProps) => (
  <View style={[styles.label, style]} onLayout={onLayout}>
    <AppText numberOfLines={1} style={[styles.text, textStyle]}>
      {text}
    </AppText>
  </View>
)

interface Props {
  layout: ChartLayout
  labelSize?: number
  /** Called with the text size that the person has chosen, relative to the normal one. */
  onTextScale: (scale: number) => void
}

/** The texts beside the axes. */
export const ChartLabels = ({ layout, labelSize = GRAPH_LABEL_FONT_SIZE, onTextScale }: Props) => {
  const { plot, width, xTicks, yTicks, lineHeight, widthOf } = layout
  // Browsers don't report the text size that a person has chosen, so it is derived from the height of a label.
  const measure = ({ nativeEvent }: LayoutChangeEvent) =>
    onTextScale(nativeEvent.layout.height / LABEL_HEIGHT)
  return (
    <>
      {yTicks.map(({ text, at }, index) => (
        <Label
          key={at}
          text={text}
          style={{ top: at - lineHeight / 2, width: plot.left - LABEL_GAP }}
          textStyle={{ textAlign: 'right', fontSize: labelSize }}
          onLayout={index ? undefined : measure}
        />
      ))}
      {xTicks.map(tick => {
        const labelWidth = widthOf(tick)
        const left = Math.max(0, Math.min(tick.at - labelWidth / 2, width - labelWidth))
        return (
          <Label
            key={tick.at}
            text={tick.text}
            style={{ top: plot.bottom + LABEL_GAP, left, width: labelWidth }}
            textStyle={{ textAlign: 'center' }}
          />
        )
      })}
    </>
  )
}
