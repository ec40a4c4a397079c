import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { growIn } from '../../../components/layout/growIn'

const SMALL = 0.8

/** The style of one of two buttons that share a place: it grows in when its turn comes, and is gone at once. */
export const useGrowingStyle = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0))
  const [scale] = useState(() => new Animated.Value(isShown ? 1 : SMALL))
  useEffect(() => {
    if (!isShown) {
      opacity.setValue(0)
      scale.setValue(SMALL)
      return undefined
    }
    const arrival = growIn(opacity, scale)
    arrival.start()
    return () => arrival.stop()
  }, [isShown, opacity, scale])
  return { opacity, transform: [{ scale }] }
}
