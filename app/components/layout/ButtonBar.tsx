import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { useIsLowWindow } from '@zelto/theme/useIsLowWindow'
import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native'
import FooterBar from './FooterBar'
import { MAX_CONTENT_WIDTH } from './ScreenWidth'
import { useKeyboardVisibility } from './useKeyboardVisibility'

/** With larger letters than this, the buttons need some of the space beside them, or they wouldn't fit into one line. */
const LARGE_LETTERS = 1.3

const styles = StyleSheet.create({
  bar: { justifyContent: 'center' },
  buttons: { flex: 1, maxWidth: MAX_CONTENT_WIDTH, flexDirection: 'row', gap: Space[4] },
})

/** The space above and below the buttons. */
const useVerticalSpace = () => {
  const isLow = useIsLowWindow()
  const { bottom } = useSafeAreaInsets()
  // What stands below a field, such as what to type if the meter shows no number, has to stay in view above an open keyboard.
  if (useKeyboardVisibility()) return { paddingVertical: Sizes.FOOTER_BAR_PADDING_VERTICAL }
  if (isLow) return { paddingTop: Sizes.FOOTER_BAR_PADDING_VERTICAL, paddingBottom: Space[3] }
  // The swipe area of phones without a home button already is a part of the space below.
  const paddingBottom = Math.max(Sizes.GUTTER_SIZE_LARGE - bottom, Sizes.FOOTER_BAR_PADDING_VERTICAL)
  return { paddingTop: Space[4], paddingBottom }
}

/** The bar with a page's main buttons, side by side. */
export const ButtonBar = ({ style, ...buttons }: ViewProps) => {
  const hasLargeLetters = useWindowDimensions().fontScale > LARGE_LETTERS
  const paddingHorizontal = hasLargeLetters ? Space[4] : Sizes.GUTTER_SIZE_LARGE
  return (
    <FooterBar style={[styles.bar, { paddingHorizontal }, useVerticalSpace()]}>
      <View {...buttons} style={[styles.buttons, style]} />
    </FooterBar>
  )
}
