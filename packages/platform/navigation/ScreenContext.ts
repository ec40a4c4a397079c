import { createContext } from 'react'
import { observable } from './observable'

/**
 * Describes the surrounding screen. `key` identifies it, because several screens may have the same id. `name` is the one under
 * which it is registered. `isVisible` is observable, so that a screen doesn't render again whenever another one covers it.
 */
export const createScreenContext = (screen: { key: string; name: string; isVisible: boolean }) => ({
  ...screen,
  isVisible: observable(screen.isVisible),
})

/** On websites there is no shell. All components there count as visible. */
export const ScreenContext = createContext(createScreenContext({ key: '', name: '', isVisible: true }))
