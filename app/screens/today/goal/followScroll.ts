import { Sizes } from '@zelto/theme/sizes'
import { Animated } from 'react-native'
import { type TodayPage } from '../usePage'

/** Doesn't change any more once the goal is out of sight, so that the browser needn't draw it again in each frame. */
const clamp = (offset: Animated.AnimatedSubtraction<number>, most: number) =>
  offset.interpolate({ inputRange: [0, most], outputRange: [0, most], extrapolate: 'clamp' })

/**
 * The style of the goal, which fades, sinks and shrinks while it is scrolled out at the top. It begins when the card
 * reaches the top edge: further down it would otherwise have faded before anybody sees it.
 */
export const followScroll = ({ scrollPosition, goalTop }: Pick<TodayPage, 'scrollPosition' | 'goalTop'>) => {
  const scrolledOut = clamp(Animated.subtract(scrollPosition, goalTop), Sizes.GOALVIEW_HEIGHT)
  const change = (distance: number, from: number, to: number) =>
    scrolledOut.interpolate({ inputRange: [0, distance], outputRange: [from, to] })
  return {
    opacity: change(Sizes.GOALVIEW_HEIGHT, 1, 0),
    transform: [{ translateY: change(Sizes.GOALVIEW_HEIGHT, 0, 18) }, { scale: change(25, 1, 0.975) }],
  }
}
