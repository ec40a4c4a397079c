import { Sizes } from '@zelto/theme/sizes'
import { Animated } from 'react-native'
import { type TodayPage } from '../usePage'

/** Limits a value to the range from 0 to `max`. */
const clamp = (value: Animated.AnimatedSubtraction<number>, max: number) =>
  value.interpolate({ inputRange: [0, max], outputRange: [0, max], extrapolate: 'clamp' })

/**
 * Makes the style of the goal's card, which fades, sinks and shrinks while the page scrolls it out at the top. This begins when
 * the card reaches the top edge of the page. Counted from the start of the page, a card further down would have faded by then.
 */
export const followScroll = ({ scrollPosition, goalTop }: Pick<TodayPage, 'scrollPosition' | 'goalTop'>) => {
  const height = Sizes.GOALVIEW_HEIGHT
  // Constant once the card is out of sight, so that a browser doesn't draw it again in each frame.
  const scrolledOut = clamp(Animated.subtract(scrollPosition, goalTop), height)
  return {
    opacity: scrolledOut.interpolate({ inputRange: [0, height], outputRange: [1, 0] }),
    transform: [
      { translateY: scrolledOut.interpolate({ inputRange: [0, height], outputRange: [0, 18] }) },
      // Beyond 25, the card goes on shrinking at the same rate.
      { scale: scrolledOut.interpolate({ inputRange: [0, 25], outputRange: [1, 0.975] }) },
    ],
  }
}
