import { observable } from './observable'
import type { Screen } from './types'

/** Loads a module that has a component as its default export. */
type Loader = () => Promise<{ default: Screen }>

/** The registered components whose code is loaded, by their names. */
export const loadedComponents = observable<Record<string, Screen | undefined>>({})

/** What loads the other components, by their names. Entries stay after the load. */
export const loaders = new Map<string, Loader>()

/** Registers components whose code is loaded already, by their names. */
export const registerComponents = (components: Record<string, Screen>) =>
  loadedComponents.set({ ...loadedComponents.get(), ...components })

/** Registers a component whose code is only loaded when it is first shown, or while the app is idle. */
export const registerLazyComponent = (name: string, load: Loader) => {
  loaders.set(name, load)
}

export const isRegistered = (name: string) => loaders.has(name) || name in loadedComponents.get()
