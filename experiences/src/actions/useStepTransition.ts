import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing } from 'react-native'

const SLIDE_MS = 750
const FADE_OUT_MS = 500
const FADE_IN_MS = 1000

const animate = (value: Animated.Value, from: 0 | 1, duration: number) => {
  value.setValue(from)
  return Animated.timing(value, {
    toValue: 1 - from,
    duration: animationDuration(duration),
    easing: Easing.inOut(Easing.quad),
    useNativeDriver: hasNativeDriver,
  })
}

/**
 * Animates the change from one step to another whenever `currentStep` changes, and calls `onEnd` after it. While the
 * animation runs, `previousStep` has the index of the step that disappears. The animated values are meant for the styles of
 * the two steps.
 */
export const useStepTransition = (currentStep: number, onEnd: () => void) => {
  const [steps, setSteps] = useState<{ current: number; previous?: number }>({ current: currentStep })
  if (steps.current !== currentStep) setSteps({ current: currentStep, previous: steps.current })

  const [values] = useState(() => ({
    /** Goes from 0 to 1 while the steps slide. */
    slideProgress: new Animated.Value(1),
    previousOpacity: new Animated.Value(0),
    currentOpacity: new Animated.Value(1),
  }))

  const finish = useEffectEvent(() => {
    setSteps({ current: currentStep })
    onEnd()
  })
  useEffect(() => {
    if (steps.previous === undefined) return undefined
    const transition = Animated.parallel([
      animate(values.slideProgress, 0, SLIDE_MS),
      animate(values.previousOpacity, 1, FADE_OUT_MS),
      animate(values.currentOpacity, 0, FADE_IN_MS),
    ])
    transition.start(({ finished }) => finished && finish())
    return () => transition.stop()
  }, [steps, values])

  return { previousStep: steps.previous, ...values }
}
