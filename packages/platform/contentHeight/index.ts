import { type RefObject } from 'react'
import { type TextInput, type TextInputProps } from 'react-native'

/** Hears how high the text of a field is, each time that changes. Gives the properties that the field needs for it. */
export const useContentHeight = (
  _input: RefObject<TextInput | null>,
  onHeight: ((height: number) => void) | false,
): Pick<TextInputProps, 'onContentSizeChange'> =>
  onHeight ? { onContentSizeChange: ({ nativeEvent }) => onHeight(nativeEvent.contentSize.height) } : {}
