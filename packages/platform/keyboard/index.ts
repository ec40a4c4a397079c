import { Keyboard, type TextInputProps } from 'react-native'
import { isAndroid, isIOS, platformName } from '../name'

/** Closes the on-screen keyboard and takes the focus off the field that opened it. */
export const hideKeyboard = () => Keyboard.dismiss()

/** Enter closes a phone's keyboard, and the focus goes with it. In a browser the focus stays in the field. */
export const enterBehavior = (): TextInputProps => (platformName === 'web' ? { blurOnSubmit: false } : {})

/** The events that tell of the keyboard: Android speaks only once it has moved. */
export const getKeyboardListenerBehavior = () =>
  isAndroid()
    ? ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const)
    : ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const)

/** How a view makes room for the keyboard. Elsewhere than on iOS the system does it. */
export const keyboardAvoidViewBehavior = () => (isIOS() ? 'padding' : undefined)
