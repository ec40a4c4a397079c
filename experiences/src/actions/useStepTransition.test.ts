/*
 * Checks, over two transitions in a row, which values a component gets at its first commit for
 * each step.
 */
import { renderHook } from '@testing-library/react-native'
import { useLayoutEffect } from 'react'
import { useStepTransition } from './useStepTransition'

test('the new step is invisible from the first frame of each transition', () => {
  const firstFrames: string[] = []
  const { rerender } = renderHook(
    ({ step }: { step: number }) => {
      const transition = useStepTransition(step, () => {})
      // Runs before the screen is drawn, unlike the effect that starts the animation.
      useLayoutEffect(() => {
        // The text keeps the numbers of this moment, while the animated values change later. `??=`
        // ignores further renders of the same step.
        firstFrames[step] ??= JSON.stringify(transition)
      })
    },
    { initialProps: { step: 0 } },
  )
  for (const step of [1, 2]) {
    rerender({ step })
    expect(JSON.parse(firstFrames[step]!)).toEqual({
      previousStep: step - 1,
      slideProgress: 0,
      previousOpacity: 1,
      currentOpacity: 0,
    })
  }
})
