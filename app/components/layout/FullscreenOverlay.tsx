/*
 * Stretches an animated view past the safe area on all four sides, paints a gradient over it and
 * lays the content on top, back inside the safe area. The insets drive both steps, and `tint`
 * picks the gradient.
 */
import { Gradient } from '@zelto/platform/gradient'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Colors } from '@zelto/theme/colors'
import { Gradients } from '@zelto/theme/gradients'
import { MIN_FULLSCREEN_OVERLAY_TOP_PADDING } from '@zelto/theme/sizes'
import { type ComponentProps, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'

const TINTS = {
  light: Gradients.overlay,
  dim: { start: 'rgba(0, 0, 0, 0.5)', end: 'rgba(0, 0, 0, 0.3)' },
  dark: { start: 'rgb(0, 0, 0)', end: Colors.carbonGray900 },
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  content: { flex: 1 },
})

interface Props extends Omit<ComponentProps<typeof Animated.View>, 'children'> {
  tint?: keyof typeof TINTS
  opacity?: number | Animated.Value
  children?: ReactNode
}

/** Covers the whole screen, also outside the safe area that it stands in, with a backdrop for its content. */
const FullscreenOverlay = ({ tint = 'light', opacity = 0.95, style, children, ...rest }: Props) => {
  const { top, right, bottom, left } = useSafeAreaInsets()
  // Each negative margin pulls an edge outwards by its inset, and an equal padding pushes the
  // content back. With a top inset of 47, the margin is -47 and the padding 47. With none, the
  // padding falls back to the minimum, so content never touches the top edge.
  const place = {
    marginTop: -top,
    paddingTop: top || MIN_FULLSCREEN_OVERLAY_TOP_PADDING,
    marginBottom: -bottom,
    paddingBottom: bottom,
    marginLeft: -left,
    paddingLeft: left,
    marginRight: -right,
    paddingRight: right,
  }
  // `opacity` follows `style`, so an opacity in `style` has no effect. It fades the content
  // together with the backdrop.
  return (
    <Animated.View {...rest} style={[styles.overlay, place, style, { opacity }]}>
      <Gradient colors={TINTS[tint]} angle={Gradients.angle} style={StyleSheet.absoluteFill} />
      <View style={styles.content}>{children}</View>
    </Animated.View>
  )
}

export default FullscreenOverlay
