import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { Animation } from '@zelto/theme/animation'
import { Animated } from 'react-native'

/** Moves the value within 50 ms. With motion reduced it is there at once. */
export const moveQuickly = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: animationDuration(Animation.ANIM_DURATION_QUICK),
    useNativeDriver: hasNativeDriver,
  })

/** Fades a view in while it grows to its full size, with a light bounce. */
export const growIn = (opacity: Animated.Value, scale: Animated.Value, fullOpacity = 1) =>
  Animated.parallel([
    moveQuickly(opacity, fullOpacity),
    animationDuration(1)
      ? Animated.spring(scale, {
          toValue: 1,
          bounciness: Animation.ANIM_BOUNCINESS_LIGHT,
          useNativeDriver: hasNativeDriver,
        })
      : moveQuickly(scale, 1),
  ])
