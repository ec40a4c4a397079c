import { enterBehavior } from '@zelto/platform/keyboard'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { blockMask, type BlockMaskProps } from '@zelto/ui-kit/behaviour/text/blockMask'
import { MaskedTextInput } from '@zelto/ui-kit/behaviour/text/MaskedTextInput'
import { type ReactElement, type Ref, useState } from 'react'
import {
  type StyleProp,
  TextInput,
  type TextInputProps,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import { useTheme } from '../styled'
import { useMessageText } from '../text/useMessageText'
import { fieldStyle, frameStyle, type InputLook } from './inputLook'
import { InsetText } from './sideTexts'

export interface BaseInputProps
  extends
    InputLook,
    Omit<TextInputProps, 'style' | keyof InputLook>,
    Partial<Omit<BlockMaskProps, 'limits'>> {
  /** Takes numbers with limits, such as a date: see `BlockMaskProps`. */
  isMasked?: boolean
  /** Takes digits where the mask has a 9: "999-999-9999". */
  isMaskedMobile?: boolean
  mask?: BlockMaskProps['limits'] | string
  /** Called with each text that the mask accepts. */
  onAccept?: (text: string) => void
  insetText?: ZeltoIntlMessage
  leftComponent?: ReactElement
  rightComponent?: ReactElement
  inputRef?: Ref<TextInput>
  /** For the text of a field without a mask. */
  inputStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** A text field in its frame. */
export const BaseInput = ({
  variant,
  isThick,
  hasError,
  isMasked,
  isMaskedMobile,
  mask = '',
  pattern = '',
  format,
  parse,
  onAccept,
  insetText,
  leftComponent,
  rightComponent,
  inputRef,
  inputStyle,
  style,
  ...field
}: BaseInputProps) => {
  const theme = useTheme()
  const { fontScale } = useWindowDimensions()
  const inset = useMessageText(insetText)
  const [isFocused, setFocused] = useState(false)
  const look = { variant, isThick, hasError, editable: field.editable, numberOfLines: field.numberOfLines }
  const textStyle = fieldStyle(theme, look, fontScale)
  const digits = isMasked
    ? blockMask({ limits: mask as BlockMaskProps['limits'], pattern, format, parse })
    : isMaskedMobile && { pattern: String(mask) }
  const shared: TextInputProps & { ref?: Ref<TextInput> } = {
    ...enterBehavior(),
    // Browsers would show a placeholder in the colour of a value.
    placeholderTextColor: theme.inputInsetTextColor,
    ...field,
    // With `value={undefined}` the caller still controls the field.
    ...('value' in field && { value: String(field.value ?? '') }),
    ref: inputRef,
    onFocus: event => {
      setFocused(true)
      field.onFocus?.(event)
    },
    onBlur: event => {
      setFocused(false)
      field.onBlur?.(event)
    },
  }
  return (
    <View style={[frameStyle(theme, look, isFocused), style]}>
      {leftComponent}
      {digits ? (
        <MaskedTextInput {...shared} mask={digits} onAccept={onAccept} style={textStyle} />
      ) : (
        <TextInput {...shared} style={[textStyle, inputStyle]} />
      )}
      {inset !== '' && <InsetText numberOfLines={1}>{inset}</InsetText>}
      {rightComponent}
    </View>
  )
}
