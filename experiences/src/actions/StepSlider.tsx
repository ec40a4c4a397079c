import { animationDuration } from '@zelto/platform/animationDuration'
import { isKeyboardFocusShown, moveFocus } from '@zelto/platform/keyboardFocus'
import { useRef, useState } from 'react'
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native'
import { ActionCardContent, type ActionCardProps } from './ActionCardContent'
import { useSlidingSteps } from './useSlidingSteps'

const HEIGHT_MS = 500

const styles = StyleSheet.create({ step: { position: 'absolute', top: 0, left: 0, right: 0 } })

interface Props {
  actions: ActionCardProps[]
  /** The index of the step that is shown. */
  current: number
  /** Called once another step has come into view. */
  onArrived: () => void
  disabled?: boolean
}

/** One step of a course at a time. What is complete leaves to the right, what is still to come waits on the left. */
export const StepSlider = ({ actions, current, onArrived, disabled }: Props) => {
  const shownStep = useRef<View>(null)
  const hasFocus = useRef(false)
  const arrive = () => {
    // The button that was pressed has gone, and the focus with it.
    if (hasFocus.current) moveFocus(shownStep.current)
    onArrived()
  }
  const { shown, leaving, place, leavingOpacity, shownOpacity } = useSlidingSteps(current, arrive)
  const window = useWindowDimensions()
  const [width, setWidth] = useState(window.width)
  const [height] = useState(() => new Animated.Value(0))
  const isSliding = leaving !== undefined
  // Undoing a step brings it back from where it went.
  const direction = isSliding && leaving > shown ? -1 : 1

  const fitHeight = (stepHeight: number) => {
    if (!isSliding) return height.setValue(stepHeight)
    Animated.timing(height, {
      toValue: stepHeight,
      duration: animationDuration(HEIGHT_MS),
      useNativeDriver: false,
    }).start()
  }
  const slideTo = (from: number, to: number) => ({
    transform: [
      { translateX: place.interpolate({ inputRange: [0, 1], outputRange: [from * width, to * width] }) },
    ],
  })
  const lookOf = (index: number) => {
    if (!isSliding) return undefined
    return index === leaving
      ? [styles.step, { opacity: leavingOpacity }, slideTo(0, direction)]
      : [styles.step, { opacity: shownOpacity }, slideTo(-direction, 0)]
  }
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onFocus={() => (hasFocus.current = isKeyboardFocusShown())}
      onBlur={() => (hasFocus.current = false)}
      style={isSliding && { height }}
    >
      {actions.map(
        (action, index) =>
          (index === shown || index === leaving) && (
            <Animated.View
              key={action.id}
              aria-hidden={index === leaving}
              pointerEvents={isSliding ? 'none' : 'auto'}
              style={lookOf(index)}
            >
              <View
                ref={index === shown ? shownStep : undefined}
                tabIndex={-1}
                onLayout={({ nativeEvent }) => index === shown && fitHeight(nativeEvent.layout.height)}
              >
                <ActionCardContent {...action} disabled={disabled} />
              </View>
            </Animated.View>
          ),
      )}
    </Animated.View>
  )
}
