import { animationDuration } from '@zelto/platform/animationDuration'
import { shouldAnimate } from '@zelto/platform/animationDuration/shouldAnimate'
import { hasNativeDriver } from '@zelto/platform/name'
import { Animated } from 'react-native'

/** Moves the value within this time. With reduced motion it is there at once. */
export const moveTo = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration: animationDuration(duration),
    useNativeDriver: hasNativeDriver,
  })

type Spring = Pick<Animated.SpringAnimationConfig, 'tension' | 'friction' | 'speed' | 'bounciness' | 'delay'>

/** Moves the value as a spring does. With reduced motion it is there at once. */
export const springTo = (value: Animated.Value, toValue: number, spring: Spring) =>
  shouldAnimate()
    ? Animated.spring(value, { toValue, ...spring, useNativeDriver: hasNativeDriver })
    : moveTo(value, toValue, 0)
