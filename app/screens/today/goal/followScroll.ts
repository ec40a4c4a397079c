import { Sizes } from '@zelto/theme/sizes'
import { type Animated } from 'react-native'

/**
 * The style of a card that fades, sinks and shrinks while it is scrolled out at the top. It begins when the card reaches
 * the top edge: a card further down would otherwise have faded before anybody sees it.
 */
export const followScroll = (scrollPosition: Animated.Value, top: number) => {
  const change = (distance: number, from: number, to: number) =>
    scrollPosition.interpolate({
      inputRange: [top, top + distance],
      outputRange: [from, to],
      extrapolateLeft: 'clamp',
    })
  return {
    opacity: change(Sizes.GOALVIEW_HEIGHT, 1, 0),
    transform: [{ translateY: change(Sizes.GOALVIEW_HEIGHT, 0, 18) }, { scale: change(25, 1, 0.975) }],
  }
}
