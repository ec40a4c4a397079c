/*
 * Turns the keyboard's top edge into an overlap, read again whenever the keyboard has appeared or
 * gone.
 */
import { useSyncExternalStore } from 'react'
import { Keyboard, Platform } from 'react-native'
import { useSafeAreaFrame } from '../../safeArea'
import type { UseKeyboardOverlap } from '../sharedTypes'

const subscribe = (listener: () => void) => {
  const subscriptions = [
    Keyboard.addListener('keyboardDidShow', listener),
    Keyboard.addListener('keyboardDidHide', listener),
  ]
  return () => subscriptions.forEach(subscription => subscription.remove())
}

/** Android lays the keyboard over the app. On iOS, the screens themselves leave room for it. */
export const useKeyboardOverlap: UseKeyboardOverlap = isVisible => {
  const { y, height } = useSafeAreaFrame()
  // For a hidden page this stays undefined, so keyboard events cause no render.
  const keyboardTop = useSyncExternalStore(subscribe, () =>
    isVisible && Platform.OS === 'android' ? Keyboard.metrics()?.screenY : undefined,
  )
  // A frame from 0 to 800 with the keyboard's top at 500 gives 300.
  return keyboardTop === undefined ? 0 : Math.max(0, y + height - keyboardTop)
}
