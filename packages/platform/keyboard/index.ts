import { Keyboard, type ScrollViewProps, type TextInputProps } from 'react-native'
import { isAndroid, isIOS, platformName } from '../name'

/** Closes the on-screen keyboard, and removes the focus from the field. */
export const hideKeyboard = () => Keyboard.dismiss()

/** On phones, Enter closes the keyboard and removes the focus from the field. In a browser it keeps the focus. */
export const enterBehavior = (): TextInputProps => (platformName === 'web' ? { blurOnSubmit: false } : {})

/** The names of the keyboard events. Android only has events for after the keyboard has moved. */
export const getKeyboardListenerBehavior = () =>
  isAndroid()
    ? ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const)
    : ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const)

/** The `behavior` of a KeyboardAvoidingView. Only iOS needs one: on Android pages end above the keyboard by themselves. */
export const keyboardAvoidViewBehavior = () => (isIOS() ? 'padding' : undefined)

/** Dragging a list closes the keyboard, and what it shows can be pressed while the keyboard is open. */
export const dragBehavior = (): Pick<ScrollViewProps, 'keyboardDismissMode' | 'keyboardShouldPersistTaps'> =>
  platformName === 'web' ? {} : { keyboardDismissMode: 'on-drag', keyboardShouldPersistTaps: 'handled' }

/**
 * For all that scrolls while the keyboard may be open. On iOS its end also comes above the keyboard; on Android the page
 * ends there. In a `KeyboardAvoidingView`, which makes the room already, `dragBehavior` takes its place.
 */
export const scrollBehavior = (): ReturnType<typeof dragBehavior> &
  Pick<ScrollViewProps, 'automaticallyAdjustKeyboardInsets'> => ({
  automaticallyAdjustKeyboardInsets: true,
  ...dragBehavior(),
})
