import { type FocusEvent } from 'react'
import { type View, type ViewProps } from 'react-native'

/** Whether the focus was moved by keys, and is therefore shown. */
export const isKeyboardFocusShown = () => !!document.activeElement?.matches(':focus-visible')

/** Moves the focus to this view, which needs a `tabIndex`. Nothing is scrolled. */
export const moveFocus = (view: View | null) =>
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true })

/** Whether the focused element was removed or covered. */
export const isFocusLost = () => {
  const { activeElement } = document
  return !activeElement || activeElement === document.body || activeElement.closest('[inert]') !== null
}

/** Remembers which element has the focus. Returns a function that gives the focus back to it if it was lost. */
export const rememberFocus = () => {
  const focused = document.activeElement as HTMLElement | null
  return () => {
    if (isFocusLost()) focused?.focus({ preventScroll: true })
  }
}

/** Returns the properties with which a view reports whether the focus is in it. */
export const focusEvents = (onFocus: (isWithin: boolean) => void) =>
  ({
    onFocus: () => onFocus(true),
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) => {
      if (!currentTarget.contains(relatedTarget)) onFocus(false)
    },
  }) as unknown as ViewProps
