import { platformName } from '@zelto/platform/name'
import { type GestureResponderEvent, type PressableProps } from 'react-native'

interface KeyEvent extends GestureResponderEvent {
  key: string
  /** Whether the key is being held down, for which browsers send the event again and again. */
  repeat: boolean
  preventDefault: () => void
}

/**
 * The key that should press an element with this role, but doesn't do so by itself:
 *
 * | role       | react-native-web (PressResponder) | missing   |
 * | ---------- | --------------------------------- | --------- |
 * | button     | Enter and space                   |           |
 * | link       | neither                           | Enter     |
 * | all others | Enter                             | space     |
 */
const missingKeyOf = (role: string) => {
  if (role === 'button') return undefined
  return role === 'link' ? 'Enter' : ' '
}

/** In a browser, lets people press a `Pressable` also by the key that react-native-web doesn't handle for its role. */
export const pressKeyHandlers = ({
  role,
  onPress,
  disabled,
}: Pick<PressableProps, 'onPress' | 'disabled'> & { role: string }) => {
  const missingKey = missingKeyOf(role)
  if (platformName !== 'web' || disabled || !missingKey) return undefined
  return {
    onKeyDown: (event: KeyEvent) => {
      if (event.key !== missingKey) return
      // Otherwise the space key would also scroll the page.
      event.preventDefault()
      if (!event.repeat) onPress?.(event)
    },
  }
}
