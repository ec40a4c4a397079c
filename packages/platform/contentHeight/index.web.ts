import { type RefObject, useLayoutEffect, useRef } from 'react'
import { type TextInput, type TextInputProps, useWindowDimensions } from 'react-native'

/** Returns the height of the field's text, or 0 if the field is hidden. */
const measureContentHeight = (field: HTMLElement) => {
  const { height, minHeight, marginBottom } = field.style
  // `scrollHeight` is never less than the height of the field, so the field gets no height while it is measured. The
  // margin takes its place, or the page would jump.
  Object.assign(field.style, { marginBottom: `${field.offsetHeight}px`, height: '0', minHeight: '0' })
  const contentHeight = field.scrollHeight
  Object.assign(field.style, { height, minHeight, marginBottom })
  return contentHeight
}

/**
 * Calls `onHeight` with the height of a multiline field's text whenever that may have changed. For a field that doesn't
 * grow with its text, `onHeight` is `false`, and nothing is measured. Returns the props for the field.
 */
export const useContentHeight = (
  input: RefObject<TextInput | null>,
  onHeight: ((height: number) => void) | false,
): Pick<TextInputProps, 'onChange'> => {
  const { width, fontScale } = useWindowDimensions()
  /** What the height depended on when `onHeight` was last called. */
  const reportedDependencies = useRef<string>(undefined)

  const measure = () => {
    const field = input.current as unknown as HTMLTextAreaElement | null
    if (!field || !onHeight) return

    // Measuring costs the browser two layouts of the page. As long as nothing has changed that the height depends on, the
    // caller already has the right one. The window's width stands for the field's own, which would cost a layout, too. A field
    // that gets narrower in the same window is measured again when its text changes.
    const dependencies = `${width} ${fontScale} ${field.value || field.placeholder}`
    if (dependencies === reportedDependencies.current) return

    const height = measureContentHeight(field)
    const isHidden = height === 0
    // Tried again with the next render.
    if (isHidden) return
    reportedDependencies.current = dependencies
    onHeight(height)
  }

  // The text changes when the person types (`onChange`), and when the app sets another value (this effect).
  useLayoutEffect(measure)
  return onHeight ? { onChange: measure } : {}
}
