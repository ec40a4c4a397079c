import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import type { Place } from './types'

export type { Place } from './types'

/** The properties of an Animated.View that goes from place to place, over and over. `duration` is that of one round. */
export const useRepeatedMovement = (places: Place[], duration: number) => {
  const [progress] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const round = Animated.timing(progress, { toValue: 1, duration, useNativeDriver: true })
    const movement = Animated.loop(round)
    movement.start()
    return () => movement.stop()
  }, [progress, duration])
  const follow = <Value extends number | string>(valueOf: (place: Place) => Value) =>
    progress.interpolate({
      inputRange: places.map(({ at }) => at),
      outputRange: places.map(valueOf) as number[] | string[],
    })
  const transform = [
    { translateX: follow(({ x }) => x) },
    { translateY: follow(({ y }) => y) },
    { rotate: follow(({ angle }) => `${angle}deg`) },
  ]
  return { style: { transform } }
}
