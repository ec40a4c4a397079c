import { isFocusLost } from '../keyboardFocus'
import { focusPlace, followPlace } from './followPlace'
import { frontRegion } from './frontRegion'

/** A component that knows a better place for the focus moves it within this time. */
const MOMENT_MS = 50

/**
 * In a browser the focus falls on the page itself when what has it vanishes: a button that was pressed, or a card that was
 * closed. From here on it goes to what stands there instead. Gives the function that ends this.
 */
export const keepFocus = () => {
  let unfollow = () => {}
  const stop = () => unfollow()
  const follow = ({ target }: FocusEvent) => {
    stop()
    // Who uses a pointer or a finger doesn't go by the focus.
    if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return
    unfollow = followPlace(target, place => {
      setTimeout(() => {
        if (!isFocusLost()) return
        // A window that has closed leaves nothing in its place but an empty element of the body.
        const isUsable = !!place.closest('body > * > *') && !place.closest('[inert]')
        const area = isUsable ? document.body : frontRegion.current
        if (area) focusPlace(isUsable ? place : area, area)
      }, MOMENT_MS)
    })
  }
  document.addEventListener('focusin', follow)
  document.addEventListener('pointerdown', stop, { capture: true })
  return () => {
    stop()
    document.removeEventListener('focusin', follow)
    document.removeEventListener('pointerdown', stop, { capture: true })
  }
}
