import { Animation } from '@zelto/theme/animation'
import { Animated } from 'react-native'
import { moveTo, springTo } from './moveTo'

/** Fades a view in while it grows to its full size, with a light bounce. */
export const growIn = (opacity: Animated.Value, scale: Animated.Value, fullOpacity = 1) =>
  Animated.parallel([
    moveTo(opacity, fullOpacity, Animation.ANIM_DURATION_QUICK),
    springTo(scale, 1, { bounciness: Animation.ANIM_BOUNCINESS_LIGHT }),
  ])
