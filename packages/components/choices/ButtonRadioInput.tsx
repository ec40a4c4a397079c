import { arrowKeys } from '@zelto/platform/arrowKeys'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { radioTabIndex } from '@zelto/ui-kit/behaviour/choices'
import { type PressTargetProps } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { Label } from '../text/textFamily'
import { useMessageText } from '../text/useMessageText'
import { RadioSegment } from './RadioSegment'

export interface ButtonRadioInputProps extends Pick<PressTargetProps, 'ref'> {
  options: { value: string; labelMessage: ZeltoIntlMessage }[]
  value?: string
  /** Called with the value of the pressed option, also if it is already selected. */
  onPress?: (value: string) => void
  /** Shown above the options. */
  labelMessage?: ZeltoIntlMessage
  id?: string
  /** The width of all options together. */
  width?: number
}

/** A segmented control: options in one row of joined buttons, of which one can be selected. */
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
  const labelStyle = {
    marginBottom: theme.formElementLabelSpacing,
    fontWeight: theme.btnRadioInputFontWeight ?? theme.textLabelFontWeight,
  } as TextStyle
  return (
    <View style={styles.container}>
      {label !== '' && <Label style={labelStyle}>{label}</Label>}
      <View
        {...arrowKeys('radio')}
        role="radiogroup"
        accessibilityLabel={label || undefined}
        nativeID={id}
        style={[styles.segments, { width: width ?? theme.btnRadioInputWidth }]}
      >
        {options.map((option, index) => {
          const tabIndex = radioTabIndex(options, value, index)
          return (
            <RadioSegment
              key={option.value}
              // If the question has an error, the form focuses this `ref`. Only one radio can be reached with Tab, so that
              // gets it.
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

const styles = StyleSheet.create({
  container: { alignItems: 'flex-start' },
  segments: { flexDirection: 'row', maxWidth: '100%' },
})
