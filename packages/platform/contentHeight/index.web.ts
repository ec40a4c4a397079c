import { type RefObject, useLayoutEffect } from 'react'
import { type TextInput, type TextInputProps } from 'react-native'

/**
 * A browser never says less than the field is high, so the field gives up its height for a moment. A margin stands in
 * for it, or the page would jump.
 */
const contentHeight = (field: HTMLElement) => {
  const { height, minHeight, marginBottom } = field.style
  Object.assign(field.style, { marginBottom: `${field.offsetHeight}px`, height: '0', minHeight: '0' })
  const content = field.scrollHeight
  Object.assign(field.style, { height, minHeight, marginBottom })
  return content
}

/** Hears how high the text of a field is, each time that changes. Gives the properties that the field needs for it. */
export const useContentHeight = (
  input: RefObject<TextInput | null>,
  onHeight: ((height: number) => void) | false,
): Pick<TextInputProps, 'onChange'> => {
  const measure = () => {
    const field = input.current as unknown as HTMLElement | null
    if (field && onHeight) onHeight(contentHeight(field))
  }
  // Texts come by typing, and by the value that the field is given.
  useLayoutEffect(measure)
  return onHeight ? { onChange: measure } : {}
}
