import { type RefObject } from 'react'
import { type TextInput, type TextInputProps } from 'react-native'

/** Calls `onHeight` whenever the height of a field's text changes. Returns the props for the field. */
export const useContentHeight = (
  _input: RefObject<TextInput | null>,
  onHeight: ((height: number) => void) | false,
): Pick<TextInputProps, 'onContentSizeChange'> =>
  onHeight ? { onContentSizeChange: ({ nativeEvent }) => onHeight(nativeEvent.contentSize.height) } : {}
