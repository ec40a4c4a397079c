import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { styleOf } from './styleOf'
import type { TransitionValues } from './types'

export type { TransitionValues } from './types'

/**
 * The style of an Animated component that moves to these values whenever they change. A change during a movement starts
 * at the values that it was leading to: so a short press is seen, too.
 */
export const useTransition = (values: TransitionValues, duration: number, initial?: TransitionValues) => {
  const [move, setMove] = useState(() => ({
    from: initial ? { ...values, ...initial } : values,
    to: values,
    progress: new Animated.Value(initial ? 0 : 1),
  }))
  if (JSON.stringify(values) !== JSON.stringify(move.to))
    setMove({ from: move.to, to: values, progress: new Animated.Value(0) })
  const { from, to, progress } = move
  useEffect(() => {
    if (from === to) return
    // Only what changes the layout needs the JavaScript thread.
    const useNativeDriver = !('width' in to || 'height' in to)
    const animation = Animated.timing(progress, { toValue: 1, duration, useNativeDriver })
    animation.start()
    return () => animation.stop()
  }, [from, to, progress, duration])
  return styleOf(to, key =>
    from === to
      ? to[key]
      : progress.interpolate({
          inputRange: [0, 1],
          outputRange: [from[key] ?? to[key], to[key]] as number[] | string[],
        }),
  )
}
