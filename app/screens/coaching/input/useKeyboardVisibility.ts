/*
 * Turns the two keyboard events that the platform helper names into one boolean, which starts as
 * false and changes only when an event arrives.
 */
import { getKeyboardListenerBehavior } from '@zelto/platform/keyboard'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Whether the on-screen keyboard is open. Browsers don't tell. */
export const useKeyboardVisibility = () => {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const { show, hide } = getKeyboardListenerBehavior()
    const subscriptions = [
      Keyboard.addListener(show, () => setVisible(true)),
      Keyboard.addListener(hide, () => setVisible(false)),
    ]
    // Without this, listeners would pile up with each mount.
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [])
  return isVisible
}
