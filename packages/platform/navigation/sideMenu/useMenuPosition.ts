import { useCallback, useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { animationDuration } from '../../animationDuration'
import { hasNativeDriver } from '../../name'

/**
 * Slides the side menu in when it is opened, and out when it is closed. The returned functions are for `useMenuSwipe`, because the
 * menu follows the finger during a swipe. They stay the same until the menu is opened or closed.
 */
export const useMenuPosition = (isOpen: boolean) => {
  /** From 0, where the menu is outside of the window, to 1. */
  const [position] = useState(() => new Animated.Value(isOpen ? 1 : 0))

  /** Whether the menu is outside of the window. A closed menu isn't while it still slides out, or follows the finger. */
  const [isOffscreen, setOffscreen] = useState(!isOpen)
  if (isOpen && isOffscreen) setOffscreen(false)

  /** Slides the menu to where it belongs, from where the animation or the finger has left it. */
  const slideIntoPlace = useCallback(
    () =>
      Animated.timing(position, {
        toValue: isOpen ? 1 : 0,
        duration: animationDuration(220),
        useNativeDriver: hasNativeDriver,
      }).start(({ finished }) => {
        if (finished && !isOpen) setOffscreen(true)
      }),
    [isOpen, position],
  )
  useEffect(slideIntoPlace, [slideIntoPlace])

  /** Moves the menu without an animation. */
  const dragTo = useCallback(
    (newPosition: number) => {
      setOffscreen(false)
      position.setValue(newPosition)
    },
    [position],
  )

  return { position, isOffscreen, dragTo, slideIntoPlace }
}
