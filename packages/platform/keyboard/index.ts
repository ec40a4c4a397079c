import { Keyboard } from 'react-native'
import { isAndroid, isIOS } from '../name'

/** Closes the on-screen keyboard and takes the focus off the field that opened it. */
export const hideKeyboard = () => Keyboard.dismiss()

/** The events that tell of the keyboard: Android speaks only once it has moved. */
export const getKeyboardListenerBehavior = () =>
  isAndroid()
    ? ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const)
    : ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const)

/** How a view makes room for the keyboard. Elsewhere than on iOS the system does it. */
export const keyboardAvoidViewBehavior = () => (isIOS() ? 'padding' : undefined)
