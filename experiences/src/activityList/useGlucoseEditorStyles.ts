import { useTheme } from '@zelto/components/styled'
import { type TextStyle, type ViewStyle } from 'react-native'

/** The styles that the editor of a measurement time and the button that opens it have in common. */
export const useGlucoseEditorStyles = (): { frame: ViewStyle; label: TextStyle; highlightColor: string } => {
  const theme = useTheme()
  const highlightColor = theme.glucoseMeasurementHighlightedColor
  return {
    highlightColor,
    frame: {
      minHeight: theme.glucoseMeasurementContainerHeight,
      marginVertical: theme.glucoseMeasurementContainerMargin,
      borderWidth: theme.glucoseMeasurementContainerBorderWidth,
      borderColor: highlightColor,
      borderRadius: theme.glucoseMeasurementBorderRadius,
      // Cuts off the corners of the active segment at the rounded ends.
      overflow: 'hidden',
    },
    label: {
      fontWeight: '600',
      textAlign: 'center',
      color: highlightColor,
      fontSize: theme.glucoseMeasurementSegmentTextSize,
      lineHeight: theme.glucoseMeasurementSegmentTextLineHeight,
    },
  }
}
