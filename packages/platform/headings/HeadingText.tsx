import { type Ref, useContext, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, Text, type TextProps } from 'react-native'
import { type HeadingView, ScreenHeadingsContext } from './screenHeadings'

/**
 * How much headings grow if the person has chosen larger letters for the phone. With more than that, long words wouldn't fit
 * into a line.
 */
export const MAX_HEADING_SCALE = 1.6
/** Small headings may grow more than that, up to this font size, because the texts below them have no limit. */
const SMALL_HEADING_MAX_SIZE = 36

const maxScale = (fontSize: number | undefined) =>
  fontSize ? Math.max(MAX_HEADING_SCALE, SMALL_HEADING_MAX_SIZE / fontSize) : MAX_HEADING_SCALE

/**
 * Use it instead of `Text` for each heading. For screen readers, the first heading on a screen has level 1, and all others have
 * level 2. The text of the first one is also the name of the screen.
 */
export const HeadingText = ({ ref, ...props }: TextProps & { ref?: Ref<Text> }) => {
  const screenHeadings = useContext(ScreenHeadingsContext)
  const text = useRef<Text>(null)
  useImperativeHandle(ref, () => text.current!)

  const [isFirst, setFirst] = useState(false)
  useLayoutEffect(() => {
    // React Native's type for `Text` lacks what its views have in common with those of a browser.
    const view = text as { current: HeadingView | null }
    return screenHeadings?.add({ view, onFirstChange: setFirst })
  }, [screenHeadings])
  // Without dependencies, because each render may have changed the words.
  useLayoutEffect(() => screenHeadings?.updateName())

  return (
    <Text
      accessibilityRole="header"
      aria-level={isFirst ? 1 : 2}
      maxFontSizeMultiplier={maxScale(StyleSheet.flatten(props.style)?.fontSize)}
      {...props}
      ref={text}
    />
  )
}

/**
 * For the components that show texts: returns a `HeadingText` if the text's role is "header", or else a `Text`. Not a component
 * itself, because React would then have to render one more for each text of the app.
 */
export const createTextElement = (props: TextProps & { ref?: Ref<Text> }) =>
  props.accessibilityRole === 'header' ? <HeadingText {...props} /> : <Text {...props} />
