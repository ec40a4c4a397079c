import { type RefObject } from 'react'
import { type TextInput, type TextInputProps } from 'react-native'

/**
 * Calls `onHeight` with the height of a multiline field's text whenever that changes. For a field that doesn't grow with
 * its text, `onHeight` is `false`, and nothing is measured. Returns the props for the field.
 */
export const useContentHeight = (
  _input: RefObject<TextInput | null>,
  onHeight: ((height: number) => void) | false,
): Pick<TextInputProps, 'onContentSizeChange'> =>
  onHeight ? { onContentSizeChange: ({ nativeEvent }) => onHeight(nativeEvent.contentSize.height) } : {}
