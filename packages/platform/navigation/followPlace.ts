import { isFocusLost } from '../keyboardFocus/index.web'

/**
 * Follows an element: each time it has gone, `onGone` gets what stands in its place: its successor, its neighbour, or what
 * is around it. Gives the function that ends this.
 */
export const followPlace = (element: HTMLElement, onGone: (place: HTMLElement) => void) => {
  let place = element
  const observer = new MutationObserver(changes => {
    // Most changes are elsewhere, or only move it.
    if (place.isConnected) return
    for (const { target, removedNodes, previousSibling } of changes) {
      if (![...removedNodes].some(node => node.contains(place))) continue
      const before = previousSibling?.parentNode === target ? previousSibling : null
      const next = before ? before.nextSibling : target.firstChild
      place = [next, before, target].find(node => node instanceof HTMLElement)!
    }
    onGone(place)
  })
  observer.observe(document.body, { childList: true, subtree: true })
  return () => observer.disconnect()
}

const takeFocus = (element: HTMLElement) => {
  element.focus({ preventScroll: true })
  if (!isFocusLost() || element.hasAttribute('tabindex')) return
  // Only for this time, so that a press there doesn't take the focus later.
  const restore = () => element.removeAttribute('tabindex')
  element.tabIndex = -1
  element.focus({ preventScroll: true })
  if (isFocusLost()) restore()
  else element.addEventListener('blur', restore, { once: true })
}

/** Puts the focus on an element, or on the nearest one around it that can have it, within an area. */
export const focusPlace = (place: HTMLElement, area: HTMLElement) => {
  for (let element = place; isFocusLost() && area.contains(element); element = element.parentElement!)
    takeFocus(element)
}
