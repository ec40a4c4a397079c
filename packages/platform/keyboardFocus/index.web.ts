import { type FocusEvent } from 'react'
import { type View, type ViewProps } from 'react-native'

/** Whether the focus was moved by keys, and is therefore shown. Phones don't tell. */
export const isKeyboardFocusShown = () => !!document.activeElement?.matches(':focus-visible')

/** Moves the focus of a screen reader, or that of a browser, to a view with a `tabIndex`. Nothing is scrolled. */
export const moveFocus = (view: View | null) =>
  (view as unknown as HTMLElement | null)?.focus({ preventScroll: true })

/** Whether what had the focus is gone or covered. Phones move it on by themselves. */
export const isFocusLost = () => {
  const { activeElement } = document
  return !activeElement || activeElement === document.body || activeElement.closest('[inert]') !== null
}

/** Remembers what has the focus. The function that it gives returns the focus there if it was lost. */
export const rememberFocus = () => {
  const focused = document.activeElement as HTMLElement | null
  return () => {
    if (isFocusLost()) focused?.focus({ preventScroll: true })
  }
}

/** For a view: tells when the focus comes to it or to something in it, and when it leaves. */
export const focusEvents = (onFocus: (isWithin: boolean) => void) =>
  ({
    onFocus: () => onFocus(true),
    onBlur: ({ currentTarget, relatedTarget }: FocusEvent) => {
      if (!currentTarget.contains(relatedTarget)) onFocus(false)
    },
  }) as unknown as ViewProps
