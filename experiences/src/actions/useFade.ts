import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useState } from 'react'
import { Animated } from 'react-native'

const FADE_IN_MS = 1000
const FADE_OUT_MS = 300

/**
 * Returns an opacity that fades in and out with `isShown`. A card that is shown from the start has its full opacity at once.
 */
export const useFade = (isShown: boolean) => {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0))
  useEffect(() => {
    const fade = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: animationDuration(isShown ? FADE_IN_MS : FADE_OUT_MS),
      useNativeDriver: hasNativeDriver,
    })
    fade.start()
    return () => fade.stop()
  }, [isShown, opacity])
  return opacity
}
