import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { growIn } from '../../../components/layout/growIn'

/** The size from which the button grows. */
const INITIAL_SCALE = 0.8

/**
 * The style of one of two buttons that take each other's place. The button grows in each time `isShown` turns true, and
 * disappears at once when it turns false.
 */
export const useGrowingStyle = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0))
  const [scale] = useState(() => new Animated.Value(isShown ? 1 : INITIAL_SCALE))
  useEffect(() => {
    if (!isShown) {
      opacity.setValue(0)
      scale.setValue(INITIAL_SCALE)
      return undefined
    }
    const growth = growIn(opacity, scale)
    growth.start()
    return () => growth.stop()
  }, [isShown, opacity, scale])
  return { opacity, transform: [{ scale }] }
}
