import { keepColors } from '@zelto/theme/keepColors'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

interface SegmentState {
  isFirst: boolean
  isLast: boolean
  isChecked: boolean
}

interface Props extends SegmentState, Pick<PressTargetProps, 'ref' | 'tabIndex' | 'onPress'> {
  labelMessage: ZeltoIntlMessage
}

/** One option of a `ButtonRadioInput`. */
export const RadioSegment = ({ isFirst, isLast, isChecked, labelMessage, ref, tabIndex, onPress }: Props) => {
  const theme = useTheme()
  const label = useMessageText(labelMessage)
  // The names of the tokens are crossed: the "secondary" text stands on the "primary" background, that of a checked option.
  const color = isChecked ? theme.btnRadioInputSecondaryTextColor : theme.btnRadioInputPrimaryTextColor
  return (
    <PressTarget
      ref={ref}
      tabIndex={tabIndex}
      accessibilityRole="radio"
      accessibilityLabel={label}
      aria-checked={isChecked}
      onPress={onPress}
      style={[segmentStyle(theme, { isFirst, isLast, isChecked }), isChecked && keepColors]}
    >
      {/* All options have to fit into one row, so their texts grow less with the phone's font size. */}
      <Label maxFontSizeMultiplier={1.5} style={{ textAlign: 'center', color }}>
        {label}
      </Label>
    </PressTarget>
  )
}

const CORNER_RADIUS = 5

const segmentStyle = (theme: ThemeTokens, { isFirst, isLast, isChecked }: SegmentState): ViewStyle => {
  const leftRadius = isFirst ? CORNER_RADIUS : 0
  const rightRadius = isLast ? CORNER_RADIUS : 0
  return {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: theme.btnRadioInputOuterButtonHeight,
    borderWidth: theme.btnRadioInputOuterBorderWidth,
    // Neighbours share one line: the left border of the next segment.
    borderRightWidth: isLast ? theme.btnRadioInputOuterBorderWidth : 0,
    borderColor: theme.btnRadioInputSecondaryBorderColor,
    borderTopLeftRadius: leftRadius,
    borderBottomLeftRadius: leftRadius,
    borderTopRightRadius: rightRadius,
    borderBottomRightRadius: rightRadius,
    backgroundColor: isChecked
      ? theme.btnRadioInputPrimaryBackgroundColor
      : theme.btnRadioInputSecondaryBackgroundColor,
  }
}
