import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useRef, useState } from 'react'
import { Animated } from 'react-native'

const FADE_MS = 100

/**
 * Fades out the content of a button while `isLoading`, and back in afterwards. The spinner is to appear once the content has
 * faded out, and to stay until the content is back.
 */
export const useLoadingFade = (isLoading: boolean) => {
  const [contentOpacity] = useState(() => new Animated.Value(1))
  const [isSpinnerShown, setIsSpinnerShown] = useState(false)

  const hasEverLoaded = useRef(false)
  useEffect(() => {
    // Most buttons never load anything, and need no animation when they mount.
    if (!isLoading && !hasEverLoaded.current) return undefined
    hasEverLoaded.current = true

    const fade = Animated.timing(contentOpacity, {
      toValue: isLoading ? 0 : 1,
      duration: FADE_MS,
      useNativeDriver: hasNativeDriver,
    })
    fade.start(({ finished }) => {
      if (finished) setIsSpinnerShown(isLoading)
    })
    return () => fade.stop()
  }, [isLoading, contentOpacity])

  return { contentOpacity, isSpinnerShown }
}
