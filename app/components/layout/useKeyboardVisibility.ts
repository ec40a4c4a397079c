import { getKeyboardListenerBehavior } from '@zelto/platform/keyboard'
import { useEffect, useState } from 'react'
import { Keyboard } from 'react-native'

/** Returns whether the on-screen keyboard is open. Always false in browsers, which don't report it. */
export const useKeyboardVisibility = () => {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const { show, hide } = getKeyboardListenerBehavior()
    const subscriptions = [
      Keyboard.addListener(show, () => setVisible(true)),
      Keyboard.addListener(hide, () => setVisible(false)),
    ]
    return () => subscriptions.forEach(subscription => subscription.remove())
  }, [])
  return isVisible
}
