import { enterBehavior } from '@zelto/platform/keyboard'
import { type Ref } from 'react'
import {
  TextInput as PlatformInput,
  type TextInputProps as PlatformInputProps,
  type TextStyle,
} from 'react-native'
import { GrowingTextInput } from '../../behaviour/text/GrowingTextInput'
import { MaskedTextInput } from '../../behaviour/text/MaskedTextInput'
import { borderWidths, colors, spacing } from '../../core/tokens'
import { useTextInputContext } from './TextInputProvider'
import { useInputAccessibility } from './useInputAccessibility'

export interface FieldInputProps extends Omit<PlatformInputProps, 'onChangeText'> {
  /**
   * The format of a text of digits: each 9 stands for a digit, and the other characters appear by themselves:
   * "99/99/9999".
   */
  mask?: string
  /** For answers in one's own words: see `GrowingTextInput`. Has no effect on a field with a mask. */
  isGrowing?: boolean
  /** Called with the new text. With a mask that is the formatted text, and the text as it was typed comes second. */
  onChangeText?: (text: string, typedText?: string) => void
  ref?: Ref<PlatformInput>
}

/**
 * Makes the text input as high as the box around it, by covering the padding of the box. So a press on the padding
 * reaches it.
 */
const coverPadding = (paddingVertical: number): TextStyle => ({
  width: '100%',
  marginVertical: -spacing(paddingVertical),
  paddingVertical: spacing(paddingVertical) - borderWidths.thin,
  // The border of the box shows the focus already. Browsers hide their own outline only if its style is set as well.
  outlineStyle: 'solid',
  outlineWidth: 0,
})

/**
 * The text input of a field. It has to stand inside a `TextInputProvider`, which knows the texts and the state of the
 * field.
 */
export const FieldInput = ({ mask, isGrowing = false, onFocus, onBlur, style, ...rest }: FieldInputProps) => {
  const field = useTextInputContext()
  const accessibilityProps = useInputAccessibility({ ...field, placeholder: rest.placeholder })

  // In a browser, a disabled field can still get the focus. Neither its border nor the caller reacts to that.
  const handleFocus: PlatformInputProps['onFocus'] = event => {
    if (field.disabled) return
    field.sendFocus()
    onFocus?.(event)
  }
  const handleBlur: PlatformInputProps['onBlur'] = event => {
    if (field.disabled) return
    field.sendBlur()
    onBlur?.(event)
  }

  const inputProps = {
    ...enterBehavior(),
    ...accessibilityProps,
    editable: !field.disabled,
    placeholderTextColor: colors.gray700,
    ...rest,
    style: [field.inputStyles, coverPadding(field.sizeContext.paddingVertical), style],
    onFocus: handleFocus,
    onBlur: handleBlur,
  }
  if (mask) return <MaskedTextInput {...inputProps} mask={{ pattern: mask }} />
  return isGrowing ? <GrowingTextInput {...inputProps} /> : <PlatformInput {...inputProps} />
}
