import { type MouseEvent, type Ref, useRef } from 'react'
import { TextInput, type TextInputProps } from 'react-native'

interface Props extends TextInputProps {
  ref?: Ref<TextInput>
}

/**
 * A text field for a number. With `selectTextOnFocus`, the press that brings the focus selects the number, so that the next key
 * replaces it. A second press places the cursor.
 *
 * After Tab, the browser itself selects the number. `selectTextOnFocus` of react-native-web isn't used, because it selects a moment
 * later: the second digit of somebody who types quickly would then replace the first.
 */
export const NumberInput = ({ selectTextOnFocus = false, ...field }: Props) => {
  const hadFocus = useRef(false)
  const pressProps = {
    onMouseDown: ({ currentTarget, detail }: MouseEvent<HTMLInputElement>) => {
      // The second half of a double click belongs to the same press.
      if (detail > 1) return
      hadFocus.current = document.activeElement === currentTarget
      // The field still has the selection from when it last had the focus. Chromium would take a press on that for the beginning
      // of a drag, and place the cursor after `onClick`.
      if (!hadFocus.current) getSelection()?.removeAllRanges()
    },
    onClick: ({ currentTarget, detail }: MouseEvent<HTMLInputElement>) => {
      const { selectionStart, selectionEnd } = currentTarget
      // Somebody has dragged over the digits that they want to replace.
      const isPartSelected = detail < 2 && selectionStart !== selectionEnd
      if (selectTextOnFocus && !hadFocus.current && !isPartSelected) currentTarget.select()
    },
  }
  return <TextInput {...field} {...pressProps} />
}

/** Moves the focus to a `NumberInput` and selects its number. */
export const focusNumber = (field: TextInput | null) => {
  field?.focus()
  // In a browser, the field is its HTML element.
  ;(field as unknown as HTMLInputElement | null)?.select()
}
