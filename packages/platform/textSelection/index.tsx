import { type Ref, useEffect, useState } from 'react'
import { Keyboard, TextInput, type TextInputProps } from 'react-native'
import { isAndroid } from '../name'

interface Props extends TextInputProps {
  ref?: Ref<TextInput>
}

/**
 * A text field for a number. With `selectTextOnFocus`, the press that brings the focus selects the number, so that the next key
 * replaces it. A second press places the cursor.
 */
export const NumberInput = ({ selectTextOnFocus = false, onFocus, onBlur, ...field }: Props) => {
  const [isFocused, setFocused] = useState(false)
  const isFocusedOnAndroid = isAndroid() && isFocused

  // Android's back button hides the keyboard, but leaves the focus in the field. The next press would only place the cursor.
  const losesFocusWithKeyboard = isFocusedOnAndroid && selectTextOnFocus
  useEffect(() => {
    if (!losesFocusWithKeyboard) return
    const subscription = Keyboard.addListener('keyboardDidHide', () => Keyboard.dismiss())
    return () => subscription.remove()
  }, [losesFocusWithKeyboard])

  return (
    <TextInput
      {...field}
      // Android also selects the text of a field that has the focus already, once the field moves on the page, for example because an
      // error above it has gone (`onLayout` in ReactEditText.kt). The next key would replace what was just typed.
      selectTextOnFocus={selectTextOnFocus && !isFocusedOnAndroid}
      onFocus={event => {
        setFocused(true)
        onFocus?.(event)
      }}
      onBlur={event => {
        setFocused(false)
        onBlur?.(event)
      }}
    />
  )
}

/** Moves the focus to a `NumberInput` and selects its number. */
export const focusNumber = (field: TextInput | null) => field?.focus()
