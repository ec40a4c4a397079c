import { Keyboard, type ScrollViewProps, type TextInputProps } from 'react-native'
import { isAndroid, isIOS, platformName } from '../name'

/** Closes the on-screen keyboard, and removes the focus from the field. */
export const hideKeyboard = () => Keyboard.dismiss()

/** On phones, Enter closes the keyboard and removes the focus from the field. In a browser it keeps the focus. */
export const enterBehavior = (): TextInputProps => (platformName === 'web' ? { blurOnSubmit: false } : {})

/** The names of the events that report the keyboard. On Android they only come after the keyboard has moved. */
export const getKeyboardListenerBehavior = () =>
  isAndroid()
    ? ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const)
    : ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const)

/** The `behavior` of a `KeyboardAvoidingView`. Only iOS needs one: Android itself makes the page end above the keyboard. */
export const keyboardAvoidViewBehavior = () => (isIOS() ? 'padding' : undefined)

/** The properties of a list that closes the keyboard when it's dragged, and whose items can be pressed while the keyboard is open. */
export const dragBehavior = (): Pick<ScrollViewProps, 'keyboardDismissMode' | 'keyboardShouldPersistTaps'> =>
  platformName === 'web' ? {} : { keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'handled' }

/**
 * The properties of a scroll view on a page where the keyboard may be open. On iOS they add space at its end, so that everything can be
 * scrolled above the keyboard. On Android the page ends there anyway. In a `KeyboardAvoidingView`, which makes that space
 * itself, use `dragBehavior` instead.
 */
export const scrollBehavior = (): ReturnType<typeof dragBehavior> &
  Pick<ScrollViewProps, 'automaticallyAdjustKeyboardInsets'> => ({
  automaticallyAdjustKeyboardInsets: true,
  ...dragBehavior(),
})
