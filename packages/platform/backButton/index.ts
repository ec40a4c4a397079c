import { observable } from '../navigation/observable'

type BackHandler = () => boolean

export const backHandlers = observable<BackHandler[]>([])

/**
 * Adds a handler for the hardware back button, and for the back button of a browser. The newest one is called first, and
 * one that returns true stops the press from having any other effect. Returns a function that removes the handler.
 */
export const onHardwareBack = (handler: BackHandler) => {
  const uniqueHandler: BackHandler = () => handler()
  backHandlers.set([...backHandlers.get(), uniqueHandler])
  return () => backHandlers.set(backHandlers.get().filter(each => each !== uniqueHandler))
}
