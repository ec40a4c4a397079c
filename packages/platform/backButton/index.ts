import { observable } from '../navigation/observable'

/** Returns true if it has handled the press, which then has no other effect. */
type BackHandler = () => boolean

/** The oldest first. The navigation calls them. */
export const backHandlers = observable<BackHandler[]>([])

/**
 * Adds a handler for Android's back button, for that of a browser, and for the arrow above a screen. The newest handler is
 * called first. Returns a function that removes it.
 */
export const onHardwareBack = (handler: BackHandler) => {
  // A new function, since the same handler may be added twice, and each call has to remove its own.
  const uniqueHandler: BackHandler = () => handler()
  backHandlers.set([...backHandlers.get(), uniqueHandler])
  return () => backHandlers.set(backHandlers.get().filter(each => each !== uniqueHandler))
}
