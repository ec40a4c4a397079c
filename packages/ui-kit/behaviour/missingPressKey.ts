import { platformName } from '@zelto/platform/name'
import { type GestureResponderEvent, type PressableProps } from 'react-native'

interface KeyEvent extends GestureResponderEvent {
  key: string
  /** Whether the key is being held down, for which browsers send the event again and again. */
  repeat: boolean
  preventDefault: () => void
}

/**
 * The key that people expect to press an element with this role, but to which react-native-web doesn't react (see its
 * PressResponder). There the space key presses only buttons. Enter presses everything but links: those it leaves to the
 * browser, which follows only links with an address, and ours have none.
 */
const missingKeyOf = (role: string) => {
  if (role === 'button') return undefined
  return role === 'link' ? 'Enter' : ' '
}

/** The key handler that a `Pressable` needs in a browser, so that each key that should press it does. */
export const missingPressKey = ({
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
