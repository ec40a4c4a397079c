import { animationDuration } from '@zelto/platform/animationDuration'
import { hasNativeDriver } from '@zelto/platform/name'
import { useEffect, useEffectEvent, useState } from 'react'
import { Animated, Easing } from 'react-native'

const SLIDE_MS = 750
const FADE_OUT_MS = 500
const FADE_IN_MS = 1000

/** A transition that hasn't begun yet. Without a previous step, there is nothing to animate. */
const createTransition = (steps: { currentStep: number; previousStep?: number }) => ({
  ...steps,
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
  const [transition, setTransition] = useState(() => createTransition({ currentStep }))
  // Not in an effect, which would run too late: the new step would be visible for a moment before it fades in.
  if (transition.currentStep !== currentStep)
    setTransition(createTransition({ currentStep, previousStep: transition.currentStep }))

  const finish = useEffectEvent(() => {
    setTransition(createTransition({ currentStep }))
    onEnd()
  })
  useEffect(() => {
    if (transition.previousStep === undefined) return undefined
    const animation = Animated.parallel([
      animate(transition.slideProgress, 1, SLIDE_MS),
      animate(transition.previousOpacity, 0, FADE_OUT_MS),
      animate(transition.currentOpacity, 1, FADE_IN_MS),
    ])
    animation.start(({ finished }) => finished && finish())
    return () => animation.stop()
  }, [transition])

  const { previousStep, slideProgress, previousOpacity, currentOpacity } = transition
  return { previousStep, slideProgress, previousOpacity, currentOpacity }
}
