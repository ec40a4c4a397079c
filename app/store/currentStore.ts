import { type Store } from './createStore'

let current: Store | undefined

/** Sets the store that `currentStore` gives. */
export const bindStore = (store: Store) => {
  current = store
}

/** The app's store, or the one that a test or the gallery has made. */
export const currentStore = (): Store => {
  if (!current) throw new Error('There is no store yet')
  return current
}
