import { moveFocus } from '@zelto/platform/keyboardFocus'
import { useRef, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useKeyboardFocusWithin } from '../useKeyboardFocusWithin'
import { ActionCardContent } from './ActionCardContent'
import { type ActionCardProps } from './ActionCardProps'
import { useSliderHeight } from './useSliderHeight'
import { useStepTransition } from './useStepTransition'

const styles = StyleSheet.create({ slidingStep: { position: 'absolute', top: 0, left: 0, right: 0 } })

interface Props {
  /** The steps of the series, in order. */
  actions: ActionCardProps[]
  /** The index of the step to show. When it changes, that step slides in. */
  currentStep: number
  /** Called when another step has finished sliding in. */
  onStepShown: () => void
  isBusy?: boolean
  isFirst?: boolean
}

/**
 * Shows one step of a series at a time. A completed step slides out to the right while the next one comes in from the left.
 * When that is undone, they slide back.
 */
export const StepSlider = ({ actions, currentStep, onStepShown, isBusy, isFirst }: Props) => {
  const window = useWindowDimensions()
  const [width, setWidth] = useState(window.width)

  // A press on "Done" leaves the focus on a button of the step that disappears, so the new step gets it.
  const currentView = useRef<View>(null)
  const { hasKeyboardFocus, focusEvents } = useKeyboardFocusWithin()
  const { previousStep, slideProgress, previousOpacity, currentOpacity } = useStepTransition(
    currentStep,
    () => {
      if (hasKeyboardFocus()) moveFocus(currentView.current)
      onStepShown()
    },
  )
  const isSliding = previousStep !== undefined
  const { heightStyle, adjustHeight } = useSliderHeight(isSliding)

  const slide = (from: number, to: number) => ({
    transform: [{ translateX: slideProgress.interpolate({ inputRange: [0, 1], outputRange: [from, to] }) }],
  })
  const getSlidingStyle = (step: number) => {
    if (!isSliding) return undefined
    const distance = previousStep < currentStep ? width : -width
    return step === previousStep
      ? [styles.slidingStep, { opacity: previousOpacity }, slide(0, distance)]
      : [styles.slidingStep, { opacity: currentOpacity }, slide(-distance, 0)]
  }

  return (
    <Animated.View
      {...focusEvents}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={heightStyle}
    >
      {actions.map((action, step) => {
        const isCurrent = step === currentStep
        const isDisappearing = step === previousStep
        if (!isCurrent && !isDisappearing) return null
        return (
          <Animated.View
            key={action.id}
            aria-hidden={isDisappearing}
            pointerEvents={isSliding ? 'none' : 'auto'}
            style={getSlidingStyle(step)}
          >
            <View
              ref={isCurrent ? currentView : undefined}
              tabIndex={-1}
              onLayout={({ nativeEvent }) => isCurrent && adjustHeight(nativeEvent.layout.height)}
            >
              <ActionCardContent {...action} place="today" {...{ isBusy, isFirst }} />
            </View>
          </Animated.View>
        )
      })}
    </Animated.View>
  )
}
