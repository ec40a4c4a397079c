import { Sizes } from '@zelto/theme/sizes'
import { Animated } from 'react-native'
import { type TodayPage } from '../usePage'

/**
 * The style of the goal, which fades, sinks and shrinks while it is scrolled out at the top. It begins when the card
 * reaches the top edge: further down it would otherwise have faded before anybody sees it.
 */
export const followScroll = ({ scrollPosition, goalTop }: Pick<TodayPage, 'scrollPosition' | 'goalTop'>) => {
  const scrolledOut = Animated.subtract(scrollPosition, goalTop)
  const change = (distance: number, from: number, to: number) =>
    scrolledOut.interpolate({
      inputRange: [0, distance],
      outputRange: [from, to],
      extrapolateLeft: 'clamp',
    })
  return {
    opacity: change(Sizes.GOALVIEW_HEIGHT, 1, 0),
    transform: [{ translateY: change(Sizes.GOALVIEW_HEIGHT, 0, 18) }, { scale: change(25, 1, 0.975) }],
  }
}
