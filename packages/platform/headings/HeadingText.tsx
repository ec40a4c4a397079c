import {
  createElement,
  type ReactNode,
  type Ref,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { StyleSheet, Text, type TextProps } from 'react-native'
import { type HeadingView, ScreenHeadingsContext } from './screenHeadings'

/** How much headings and other large texts grow with the font, so that long words still fit into a line of a phone. */
export const HEADING_GROWTH = 1.6
/** Up to this size a small heading grows with the texts below it. */
const TEXT_SIZE = 36

/**
 * Takes the place of `Text` for every heading. The first one in a screen has level 1, and names the screen. All others
 * have level 2.
 */
export const HeadingText = ({ ref, ...rest }: TextProps & { ref?: Ref<Text> }) => {
  const headings = useContext(ScreenHeadingsContext)
  const view = useRef<Text>(null)
  const [isFirst, setFirst] = useState(false)
  useImperativeHandle(ref, () => view.current!)
  useLayoutEffect(
    () => headings?.add({ view: view as { current: HeadingView | null }, setFirst }),
    [headings],
  )
  useLayoutEffect(() => headings?.readName())
  const { fontSize = TEXT_SIZE } = StyleSheet.flatten(rest.style) ?? {}
  return (
    <Text
      accessibilityRole="header"
      aria-level={isFirst ? 1 : 2}
      maxFontSizeMultiplier={Math.max(HEADING_GROWTH, TEXT_SIZE / fontSize)}
      {...rest}
      ref={view}
    />
  )
}

/** Draws a text that may be a heading, as its role says. */
export const drawText = (props: TextProps & { ref?: Ref<Text> }, ...children: ReactNode[]) =>
  createElement(props.accessibilityRole === 'header' ? HeadingText : Text, props, ...children)
