/*
 * Keeps a pair of steps in state and drives three animated values for them. A change of `current`
 * sets the pair during the render, the effect then starts the slide, and its end clears `leaving`,
 * which marks the state of rest.
 */
import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing } from 'react-native'

const SLIDE_MS = 750
const FADE_OUT_MS = 500
const FADE_IN_MS = 1000

/** Slides to the current step of a course when that changes. `onArrived` is called once it has come into view. */
export const useSlidingSteps = (current: number, onArrived: () => void) => {
  const [{ shown, leaving }, setSteps] = useState<{ shown: number; leaving?: number }>({ shown: current })
  const [values] = useState(() => ({
    place: new Animated.Value(1),
    leavingOpacity: new Animated.Value(0),
    shownOpacity: new Animated.Value(1),
  }))
  if (current !== shown) setSteps({ shown: current, leaving: shown })

  const arrive = useEffectEvent(() => {
    setSteps({ shown })
    onArrived()
  })
  useEffect(() => {
    if (leaving === undefined) return undefined
    // Animates to the opposite of `from`: 0 goes to 1, and 1 goes to 0.
    const move = (value: Animated.Value, from: number, duration: number) => {
      value.setValue(from)
      return Animated.timing(value, {
        toValue: 1 - from,
        duration: animationDuration(duration),
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: hasNativeDriver,
      })
    }
    const slide = Animated.parallel([
      move(values.place, 0, SLIDE_MS),
      move(values.leavingOpacity, 1, FADE_OUT_MS),
      move(values.shownOpacity, 0, FADE_IN_MS),
    ])
    // A slide that is stopped by a further change or by unmounting reports `finished` as false, so
    // `onArrived` isn't called for it.
    slide.start(({ finished }) => finished && arrive())
    return () => slide.stop()
  }, [shown, leaving, values])
  return { shown, leaving, ...values }
}
