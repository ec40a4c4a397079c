import { type Ref, useEffect, useRef } from 'react'
import type { View } from 'react-native'
import type { Place } from './types'

export type { Place } from './types'

/** The properties of an Animated.View that goes from place to place, over and over. `duration` is that of one round. */
export const useRepeatedMovement = (places: Place[], duration: number) => {
  const ref = useRef<HTMLElement>(null)
  useEffect(() => {
    // The browser moves hundreds of elements at once, which Animated can't: it renders each of them anew for every frame.
    const movement = ref.current?.animate(
      places.map(({ at, x, y, angle }) => ({
        offset: at,
        transform: `translate(${x}px, ${y}px) rotate(${angle}deg)`,
      })),
      { duration, iterations: Infinity, easing: 'ease-in-out' },
    )
    return () => movement?.cancel()
  }, [places, duration])
  return { ref: ref as unknown as Ref<View>, style: undefined }
}
