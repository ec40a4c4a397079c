import { animationDuration } from '@zelto/platform/animationDuration'
import { useState } from 'react'
import { Animated } from 'react-native'

const HEIGHT_CHANGE_MS = 500

/**
 * Returns the style for the height of the view in which the steps of a series slide. They lie on top of each other meanwhile, so the view needs a
 * height of its own: it changes from that of the previous step to that of the current one. At other times there is no
 * `heightStyle`, and the view is as high as its step.
 *
 * Call `adjustHeight` with the height of the current step whenever that step is laid out.
 */
export const useSliderHeight = (isSliding: boolean) => {
  const [height] = useState(() => new Animated.Value(0))
  const adjustHeight = (stepHeight: number) => {
    if (!isSliding) return height.setValue(stepHeight)
    Animated.timing(height, {
      toValue: stepHeight,
      duration: animationDuration(HEIGHT_CHANGE_MS),
      useNativeDriver: false,
    }).start()
  }
  return { heightStyle: isSliding && { height }, adjustHeight }
}
