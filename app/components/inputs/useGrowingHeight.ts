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
 * What to add to the measured height. Android and browsers measure the text together with the padding above and below it. Browsers
 * leave out the borders, though, for which the padding of one side is enough room.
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
 */
export const useGrowingHeight = (
  input: RefObject<TextInput | null>,
  { autoGrow, isEmpty, style }: Options,
) => {
  const [height, setHeight] = useState<number>(Sizes.TEXT_INPUT_HEIGHT)
  const onContentHeight = (contentHeight: number) =>
    setHeight(Math.min(Math.ceil(contentHeight) + extraHeight(style), Sizes.TEXT_INPUT_MAX_HEIGHT))
  const measuringProps = useContentHeight(input, autoGrow && !isIOS() && onContentHeight)

  const getHeightStyle = () => {
    if (!autoGrow) return styles.fixed
    // Without a height, iOS fits the field to its text. With one, it wouldn't report the size of the content.
    if (isIOS()) return styles.limited
    // Android doesn't measure the placeholder, but without a height it fits an empty field to it.
    if (isEmpty && platformName !== 'web') return undefined
    return [{ height }, height === Sizes.TEXT_INPUT_MAX_HEIGHT && styles.scrolling]
  }
  return { heightStyle: getHeightStyle(), measuringProps }
}
