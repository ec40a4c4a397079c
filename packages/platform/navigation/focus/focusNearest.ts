import { isFocusLost } from '../../keyboardFocus/index.web'

const tryToFocus = (element: HTMLElement) => {
  element.focus({ preventScroll: true })
  if (!isFocusLost() || element.hasAttribute('tabindex')) return

  // A text or a plain container can only have the focus with a tabindex. The tabindex doesn't stay, because every later press
  // on the element would move the focus there.
  const removeTabIndex = () => element.removeAttribute('tabindex')
  element.tabIndex = -1
  element.focus({ preventScroll: true })
  if (isFocusLost()) removeTabIndex()
  else element.addEventListener('blur', removeTabIndex, { once: true })
}

/**
 * For browsers: if the focus is lost, gives it to an element, or to the nearest one around it that can have it. Tries nothing
 * outside of `area`.
 */
export const focusNearest = (element: HTMLElement, area: HTMLElement) => {
  let candidate: HTMLElement | null = element
  while (candidate && area.contains(candidate) && isFocusLost()) {
    tryToFocus(candidate)
    candidate = candidate.parentElement
  }
}
