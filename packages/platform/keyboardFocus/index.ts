import { AccessibilityInfo, type View, type ViewProps } from 'react-native'

/** Whether the focus was moved by keys, and is therefore shown. Phones don't tell. */
export const isKeyboardFocusShown = () => false

/** Moves the focus of a screen reader, or that of a browser, to a view with a `tabIndex`. Nothing is scrolled. */
export const moveFocus = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}

/** Whether what had the focus is gone or covered. Phones move it on by themselves. */
export const isFocusLost = () => false

/** Remembers what has the focus. The function that it gives returns the focus there if it was lost. */
export const rememberFocus = () => () => {}

/** For a view: tells when the focus comes to it or to something in it, and when it leaves. Only browsers tell it. */
export const focusEvents = (_onFocus: (isWithin: boolean) => void): ViewProps => ({})
