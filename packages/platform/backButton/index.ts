import { observable } from '../navigation/observable'

/** Returns true if it has handled the press, which then has no other effect. */
type BackHandler = () => boolean

/** The oldest first. The navigation calls them. */
export const backHandlers = observable<BackHandler[]>([])

/**
 * Adds a handler for Android's back button, and for that of a browser. The newest handler is called first. Returns a
 * function that removes it.
 */
export const onHardwareBack = (handler: BackHandler) => {
  // A new function, since the same handler may be added twice, and each call has to remove its own.
  const uniqueHandler: BackHandler = () => handler()
  backHandlers.set([...backHandlers.get(), uniqueHandler])
  return () => backHandlers.set(backHandlers.get().filter(each => each !== uniqueHandler))
}

const arrowHandlers = new Set<BackHandler>()

/**
 * Like `onHardwareBack`, but the handler is also called for the arrow above the screen. All others aren't: some only block the back button
 * while something has to be answered.
 */
export const onBackOrArrow = (handler: BackHandler) => {
  const removeFromBackButton = onHardwareBack(handler)
  arrowHandlers.add(handler)
  return () => {
    removeFromBackButton()
    arrowHandlers.delete(handler)
  }
}

/** To be called when somebody presses the arrow above a screen. Returns whether the screen has handled the press. */
export const callArrowHandlers = () => [...arrowHandlers].reverse().some(handler => handler())
