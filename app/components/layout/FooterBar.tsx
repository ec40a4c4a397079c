/*
 * Lays its children out in a full-width row, pushed to opposite ends, above a `BarGround` of the
 * bar's own colour. It neither grows nor shrinks in a column, so the page above it takes up the
 * remaining height. Other props go to the animated view, and `style` comes last, so a caller can
 * animate the bar or override its look.
 */
import { BarGround } from '@zelto/components/layout/BarGround'
import { Colors } from '@zelto/theme/colors'
import { Sizes } from '@zelto/theme/sizes'
import { Theme } from '@zelto/theme/theme'
import { type ComponentProps, type ReactNode } from 'react'
import { Animated, StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  bar: {
    flexGrow: 0,
    flexShrink: 0,
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
    paddingVertical: Sizes.FOOTER_BAR_PADDING_VERTICAL,
    backgroundColor: Theme.footerActionsBg,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Theme.borderLight,
    elevation: 10,
    shadowOffset: { width: 0, height: Sizes.FOOTER_BAR_BOX_SHADOW_HEIGHT },
    shadowRadius: Sizes.FOOTER_BAR_BOX_SHADOW_RADIUS,
    shadowOpacity: 0.4,
    shadowColor: Colors.carbonGray700,
  },
  compact: { minHeight: Sizes.BTN_HEIGHT },
})

interface Props extends Omit<ComponentProps<typeof Animated.View>, 'children'> {
  /**
   * Sets only a least height, `Sizes.BTN_HEIGHT`, so taller content still stretches the bar.
   */
  isCompact?: boolean
  children?: ReactNode
}

/** The bar of actions at the bottom of a screen. */
const FooterBar = ({ isCompact = false, style, children, ...rest }: Props) => (
  <Animated.View {...rest} style={[styles.bar, isCompact && styles.compact, style]}>
    <BarGround color={Theme.footerActionsBg} />
    {children}
  </Animated.View>
)

export default FooterBar
