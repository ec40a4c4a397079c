/*
 * Draws one radio button of a row without keeping the selection: `active` comes from the parent,
 * and a press only calls its `onPress`. `ref` and `tabIndex` go on to `PressTarget` as they are,
 * so the parent decides which segment can be focused.
 */
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { type MessageDescriptor } from '@zelto/translations/message'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { tID } from '@zelto/utils/testId'
import { StyleSheet } from 'react-native'
import { useGlucoseEditorStyles } from './useGlucoseEditorStyles'

/**
 * `flex: 1` gives the segments equal widths, however long their titles are.
 */
const styles = StyleSheet.create({ segment: { flex: 1, alignItems: 'center', justifyContent: 'center' } })

interface Props extends Pick<PressTargetProps, 'ref' | 'tabIndex'> {
  /** Whether this is the selected measurement time. */
  active: boolean
  /**
   * The last segment has no line on its right, where the row's frame has its own border. Three
   * segments get two lines.
   */
  isLast: boolean
  title: MessageDescriptor
  onPress: () => void
  testID?: string
}

/** One of the measurement times in `GlucoseMeasurementTimeEdit`. */
export const GlucoseMeasurementTimeSegment = ({
  active,
  isLast,
  title,
  testID = 'GlucoseMeasurementTimeSegmentContainer',
  ...pressTarget
}: Props) => {
  const theme = useTheme()
  // `label` has `highlightColor` as its text colour, which is also the fill of the active segment.
  // That segment therefore overrides the text colour, or its title would be invisible.
  const { highlightColor, label } = useGlucoseEditorStyles()
  return (
    <PressTarget
      {...pressTarget}
      accessibilityRole="radio"
      aria-checked={active}
      pressedOpacity={0.6}
      testID={tID(testID)}
      style={[
        styles.segment,
        active && { backgroundColor: highlightColor },
        !isLast && {
          borderRightWidth: theme.glucoseMeasurementSegmentContainerBorderWidth,
          borderRightColor: highlightColor,
        },
      ]}
    >
      <Base
        message={title}
        // Three segments share one row, so the font can't grow without limit.
        maxFontSizeMultiplier={1.5}
        style={[label, active && { color: theme.defaultBackground }]}
      />
    </PressTarget>
  )
}
