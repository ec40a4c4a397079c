import { enterBehavior } from '@zelto/platform/keyboard'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { GrowingTextInput } from '@zelto/ui-kit/behaviour/text/GrowingTextInput'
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
import { createMask, type MaskProps } from './createMask'
import { fieldStyle, frameStyle, type InputLook } from './inputLook'
import { InsetText } from './sideTexts'

export interface BaseInputProps
  extends InputLook, MaskProps, Omit<TextInputProps, 'style' | keyof InputLook> {
  /** Only with a mask: called with each new text. */
  onAccept?: (text: string) => void
  /** For answers in one's own words: see `GrowingTextInput`. Has no effect on a field with a mask. */
  isGrowing?: boolean
  /** Shown in the frame after the typed text, such as a unit. */
  insetText?: ZeltoIntlMessage
  /** Shown in the frame before the typed text. */
  leftComponent?: ReactElement
  /** Shown at the end of the frame. */
  rightComponent?: ReactElement
  inputRef?: Ref<TextInput>
  /** Added to the text field, but not if it has a mask. */
  inputStyle?: StyleProp<TextStyle>
  /** Added to the frame. */
  style?: StyleProp<ViewStyle>
}

/** A text field in a frame, without a label or an error text. */
export const BaseInput = ({
  variant,
  isThick,
  hasError,
  isMasked,
  isMaskedMobile,
  mask,
  pattern,
  format,
  parse,
  onAccept,
  isGrowing = false,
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
  const insetLabel = useMessageText(insetText)
  const [isFocused, setFocused] = useState(false)
  const digitMask = createMask({ isMasked, isMaskedMobile, mask, pattern, format, parse })

  const { editable, numberOfLines } = field
  const look = { variant, isThick, numberOfLines, editable, hasError }
  const textStyle = fieldStyle(theme, look, fontScale)

  const fieldProps: TextInputProps & { ref?: Ref<TextInput> } = {
    ...enterBehavior(),
    // Browsers would show a placeholder in the same colour as a typed text.
    placeholderTextColor: theme.inputInsetTextColor,
    ...field,
    // A field of a form may not have a value yet. With `undefined`, the input would keep a text of its own.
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
  const PlainInput = isGrowing ? GrowingTextInput : TextInput
  return (
    <View style={[frameStyle(theme, look, isFocused), style]}>
      {leftComponent}
      {digitMask ? (
        <MaskedTextInput {...fieldProps} mask={digitMask} onAccept={onAccept} style={textStyle} />
      ) : (
        <PlainInput {...fieldProps} style={[textStyle, inputStyle]} />
      )}
      {insetLabel !== '' && <InsetText numberOfLines={1}>{insetLabel}</InsetText>}
      {rightComponent}
    </View>
  )
}
