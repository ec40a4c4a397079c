import { useContentHeight } from '@zelto/platform/contentHeight'
import { isAndroid, isIOS, platformName } from '@zelto/platform/name'
import { Sizes } from '@zelto/theme/sizes'
import { type RefObject, useState } from 'react'
import { type StyleProp, StyleSheet, type TextInput, type TextStyle } from 'react-native'

const styles = StyleSheet.create({
  fixed: { height: Sizes.TEXT_INPUT_HEIGHT },
  limited: { maxHeight: Sizes.TEXT_INPUT_MAX_HEIGHT },
  // Phones scroll a long text anyway. React Native's types lack `auto`, which shows a scrollbar only if one is needed.
  scrolling: platformName === 'web' ? { overflow: 'auto' as 'scroll' } : {},
})

/**
 * What to add to the measured height of the text and its padding. Browsers leave out the borders of the field, so it gets some
 * more room: as much as the padding above the text.
 */
const extraHeight = (style: StyleProp<TextStyle>) => {
  if (isAndroid()) return 0
  const padding = StyleSheet.flatten(style)?.paddingVertical
  return typeof padding === 'number' ? padding : Sizes.TEXT_INPUT_PADDING_Y
}

interface Options {
  /** Without it, the field keeps the height of one line, and nothing is measured. */
  autoGrow: boolean
  isEmpty: boolean
  /** The caller's style of the field, which may contain another padding. */
  style: StyleProp<TextStyle>
}

/**
 * Lets a text field grow with its text up to `TEXT_INPUT_MAX_HEIGHT`; a longer text scrolls. Returns the style with the height,
 * and the props by which the field reports its content.
 *
 * iOS fits a field without a height to its text by itself. On Android and in browsers, the text is measured.
 */
export const useGrowingHeight = (
  input: RefObject<TextInput | null>,
  { autoGrow, isEmpty, style }: Options,
) => {
  const [height, setHeight] = useState<number>(Sizes.TEXT_INPUT_HEIGHT)
  const onContentHeight = (contentHeight: number) =>
    setHeight(Math.min(Math.ceil(contentHeight) + extraHeight(style), Sizes.TEXT_INPUT_MAX_HEIGHT))
  const isMeasured = autoGrow && !isIOS()
  const measuringProps = useContentHeight(input, isMeasured && onContentHeight)

  if (!autoGrow) return { heightStyle: styles.fixed, measuringProps }
  if (!isMeasured) return { heightStyle: styles.limited, measuringProps }
  // Android measures only the text, and not the placeholder. Without a height, it fits an empty field to the placeholder.
  if (isEmpty && platformName !== 'web') return { heightStyle: undefined, measuringProps }
  const isFull = height === Sizes.TEXT_INPUT_MAX_HEIGHT
  return { heightStyle: [{ height }, isFull && styles.scrolling], measuringProps }
}
