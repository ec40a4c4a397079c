import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { styleOf } from './styleOf'
import type { TransitionValues } from './types'

export type { TransitionValues } from './types'

/**
 * Returns the style of an Animated component, which moves to these values whenever they change. With `initial`, it also moves from
 * those when it first appears.
 *
 * If the values change during a transition, the next one starts at the values that this one was leading to. A button that is
 * only pressed for a moment therefore still shows its pressed colour, and fades from there.
 */
export const useTransition = (values: TransitionValues, duration: number, initial?: TransitionValues) => {
  const [transition, setTransition] = useState(() => ({
    from: initial ? { ...values, ...initial } : values,
    to: values,
    progress: new Animated.Value(initial ? 0 : 1),
  }))
  if (JSON.stringify(values) !== JSON.stringify(transition.to))
    setTransition({ from: transition.to, to: values, progress: new Animated.Value(0) })

  const { from, to, progress } = transition
  // At first `from` and `to` are the same object, unless there are `initial` values. Until the first transition, the style needs no
  // animated values.
  const hasTransition = from !== to
  useEffect(() => {
    if (!hasTransition) return
    // Native animations can't change the layout.
    const useNativeDriver = !('width' in to || 'height' in to)
    const animation = Animated.timing(progress, { toValue: 1, duration, useNativeDriver })
    animation.start()
    return () => animation.stop()
  }, [hasTransition, to, progress, duration])

  const animatedValue = (key: keyof TransitionValues) =>
    progress.interpolate({
      inputRange: [0, 1],
      outputRange: [from[key] ?? to[key], to[key]] as number[] | string[],
    })
  return styleOf(to, key => (hasTransition ? animatedValue(key) : to[key]))
}
