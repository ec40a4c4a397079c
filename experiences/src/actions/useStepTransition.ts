import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing } from 'react-native'

const SLIDE_MS = 750
const FADE_OUT_MS = 500
const FADE_IN_MS = 1000

/** The values with which a transition begins. */
const createValues = () => ({
  /** Goes from 0 to 1 while the steps slide. */
  slideProgress: new Animated.Value(0),
  previousOpacity: new Animated.Value(1),
  currentOpacity: new Animated.Value(0),
})

const animate = (value: Animated.Value, toValue: 0 | 1, duration: number) =>
  Animated.timing(value, {
    toValue,
    duration: animationDuration(duration),
    easing: Easing.inOut(Easing.quad),
    useNativeDriver: hasNativeDriver,
  })

/**
 * Animates the change from one step to another whenever `currentStep` changes, and calls `onEnd` after it. While the
 * animation runs, `previousStep` has the index of the step that disappears, and the animated values are meant for the styles
 * of the two steps. At other times the values have no meaning.
 */
export const useStepTransition = (currentStep: number, onEnd: () => void) => {
  const [steps, setSteps] = useState<{ current: number; previous?: number }>({ current: currentStep })
  const [values, setValues] = useState(createValues)
  if (steps.current !== currentStep) {
    setSteps({ current: currentStep, previous: steps.current })
    // Each transition gets new values. Old ones would be reset too late, after the new step was already visible for a moment.
    setValues(createValues())
  }

  const finish = useEffectEvent(() => {
    setSteps({ current: currentStep })
    onEnd()
  })
  useEffect(() => {
    if (steps.previous === undefined) return undefined
    const transition = Animated.parallel([
      animate(values.slideProgress, 1, SLIDE_MS),
      animate(values.previousOpacity, 0, FADE_OUT_MS),
      animate(values.currentOpacity, 1, FADE_IN_MS),
    ])
    transition.start(({ finished }) => finished && finish())
    return () => transition.stop()
  }, [steps, values])

  return { previousStep: steps.previous, ...values }
}
