import { isFocusLost } from '../../keyboardFocus'
import { focusNearest } from './focusNearest'
import { onReplaced } from './onReplaced'
import { getTopRegion } from './topRegion'

/** Leaves time for components that move the focus themselves, because they know a better place for it. */
const DELAY_MS = 50

const moveLostFocus = (replacement: HTMLElement) => {
  if (!isFocusLost()) return
  // The app's screens are deeper in the page. Only dialogs are directly in the body, or in a container there (`ModalPortal` of
  // react-native-web). So what is in the place of a closed dialog has nothing to do with it.
  const wasInDialog = replacement === document.body || replacement.parentElement === document.body
  const isUsable = !wasInDialog && !replacement.closest('[inert]')
  if (isUsable) focusNearest(replacement, document.body)
  else getTopRegion()?.focus({ preventScroll: true })
}

/**
 * In a browser nothing has the focus any more when the element that had it is removed, such as a pressed button. From now on,
 * what is in its place gets the focus. Returns a function that ends this. Does nothing on phones, which move the focus
 * themselves.
 */
export const keepFocus = () => {
  let stopWatching = () => {}

  const watchFocused = ({ target }: FocusEvent) => {
    stopWatching()
    // Only people who use the keyboard depend on the focus, and only to them does a browser show it.
    if (!(target instanceof HTMLElement) || !target.matches(':focus-visible')) return
    stopWatching = onReplaced(target, replacement => setTimeout(moveLostFocus, DELAY_MS, replacement))
  }
  const onPointerDown = () => stopWatching()

  document.addEventListener('focusin', watchFocused)
  document.addEventListener('pointerdown', onPointerDown, { capture: true })
  return () => {
    stopWatching()
    document.removeEventListener('focusin', watchFocused)
    document.removeEventListener('pointerdown', onPointerDown, { capture: true })
  }
}
