import { type RefObject, useLayoutEffect, useRef } from 'react'
import { type TextInput, type TextInputProps, useWindowDimensions } from 'react-native'

/**
 * `scrollHeight` is never less than the height of the field, so that height is set to 0 while measuring. A margin of
 * the same size keeps the page from jumping.
 */
const measureContentHeight = (field: HTMLElement) => {
  const { height, minHeight, marginBottom } = field.style
  Object.assign(field.style, { marginBottom: `${field.offsetHeight}px`, height: '0', minHeight: '0' })
  const content = field.scrollHeight
  Object.assign(field.style, { height, minHeight, marginBottom })
  return content
}

/** Calls `onHeight` whenever the height of a field's text may have changed. Returns the props for the field. */
export const useContentHeight = (
  input: RefObject<TextInput | null>,
  onHeight: ((height: number) => void) | false,
): Pick<TextInputProps, 'onChange'> => {
  const { width, fontScale } = useWindowDimensions()
  const measured = useRef<string>(undefined)
  /** Of the empty field, by what else its height depends on. */
  const emptyHeights = useRef<Record<string, number>>({})
  const measure = () => {
    const field = input.current as unknown as HTMLTextAreaElement | null
    // Measuring costs the browser two layouts of the page.
    if (!field || !onHeight) return
    const { value, placeholder } = field
    const shown = `${width} ${fontScale} ${value || placeholder}`
    if (measured.current === shown) return
    const height = (!value && emptyHeights.current[shown]) || measureContentHeight(field)
    // It is hidden.
    if (!height) return
    measured.current = shown
    if (!value) emptyHeights.current[shown] = height
    onHeight(height)
  }
  // The text changes when the user types (`onChange`) and when the field gets a new value (this effect).
  useLayoutEffect(measure)
  return onHeight ? { onChange: measure } : {}
}
