import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type ThemeTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { PressTarget, type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { View, type ViewStyle } from 'react-native'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'

interface SegmentLook {
  isFirst: boolean
  isLast: boolean
  isChecked: boolean
}

/** Neighbours share one border line. */
const segmentStyle = (theme: ThemeTokens, { isFirst, isLast, isChecked }: SegmentLook): ViewStyle => ({
  flex: 1,
  alignItems: 'center',
  justifyContent: 'center',
  minHeight: theme.btnRadioInputOuterButtonHeight,
  borderWidth: theme.btnRadioInputOuterBorderWidth,
  borderRightWidth: isLast ? theme.btnRadioInputOuterBorderWidth : 0,
  borderColor: theme.btnRadioInputSecondaryBorderColor,
  borderTopLeftRadius: isFirst ? 5 : 0,
  borderBottomLeftRadius: isFirst ? 5 : 0,
  borderTopRightRadius: isLast ? 5 : 0,
  borderBottomRightRadius: isLast ? 5 : 0,
  backgroundColor: isChecked
    ? theme.btnRadioInputPrimaryBackgroundColor
    : theme.btnRadioInputSecondaryBackgroundColor,
})

interface SegmentProps extends SegmentLook, Pick<PressTargetProps, 'ref' | 'tabIndex' | 'onPress'> {
  labelMessage?: ZeltoIntlMessage
}

const Segment = ({ isFirst, isLast, isChecked, labelMessage, ...target }: SegmentProps) => {
  const theme = useTheme()
  const label = useMessageText(labelMessage)
  return (
    <PressTarget
      accessibilityRole="radio"
      accessibilityLabel={label || 'radioBtn'}
      aria-checked={isChecked}
      {...target}
      style={segmentStyle(theme, { isFirst, isLast, isChecked })}
    >
      <Label
        // The segments share one row.
        maxFontSizeMultiplier={1.5}
        style={{
          textAlign: 'center',
          color: isChecked ? theme.btnRadioInputSecondaryTextColor : theme.btnRadioInputPrimaryTextColor,
        }}
      >
        {label}
      </Label>
    </PressTarget>
  )
}

export interface ButtonRadioInputProps extends Pick<PressTargetProps, 'ref'> {
  options: { value: string; labelMessage?: ZeltoIntlMessage }[]
  value?: string
  onPress?: (value: string) => void
  labelMessage?: ZeltoIntlMessage
  id?: string
  /** The width of all segments together. */
  width?: number
}

/** Joined buttons, one of which is chosen. */
export const ButtonRadioInput = ({
  options,
  value,
  onPress,
  labelMessage,
  id,
  width,
  ref,
}: ButtonRadioInputProps) => {
  const theme = useTheme()
  const label = useMessageText(labelMessage)
  return (
    <View style={{ alignItems: 'flex-start' }}>
      {label !== '' && (
        <Label
          style={
            {
              marginBottom: theme.formElementLabelSpacing,
              fontWeight: theme.btnRadioInputFontWeight ?? theme.textLabelFontWeight,
            } as object
          }
        >
          {label}
        </Label>
      )}
      <View
        {...arrowKeys('radio')}
        role="radiogroup"
        accessibilityLabel={label || undefined}
        nativeID={id}
        style={{ flexDirection: 'row', width: width ?? theme.btnRadioInputWidth, maxWidth: '100%' }}
      >
        {options.map((option, index) => {
          const tabIndex = radioTabIndex(options, value, index)
          return (
            <Segment
              key={option.value}
              ref={tabIndex === 0 ? ref : undefined}
              tabIndex={tabIndex}
              isFirst={index === 0}
              isLast={index === options.length - 1}
              isChecked={option.value === value}
              labelMessage={option.labelMessage}
              onPress={() => onPress?.(option.value)}
            />
          )
        })}
      </View>
    </View>
  )
}
