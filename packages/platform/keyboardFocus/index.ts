import { AccessibilityInfo, type View, type ViewProps } from 'react-native'

/** Whether the focus was moved by keys, and is therefore shown. Always false on phones, which don't report it. */
export const isKeyboardFocusShown = () => false

/** Moves the focus of the screen reader to this view. Nothing is scrolled. */
export const moveFocus = (view: View | null) => {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus')
}

/** Whether the focused view was removed or covered. Always false on phones, which then move the focus themselves. */
export const isFocusLost = () => false

/** Remembers which view has the focus. Returns a function that gives the focus back to it if it was lost. */
export const rememberFocus = () => () => {}

/** Returns no properties: phones don't report the focus of a view. */
export const focusEvents = (_onFocus: (isWithin: boolean) => void): ViewProps => ({})
