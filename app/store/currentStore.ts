import { type Store } from './createStore'

let current: Store | undefined

/** Sets the store that `currentStore` gives. */
export const bindStore = (store: Store) => {
  current = store
}

/** The store, for modules that the store itself imports: they can't import it. */
export const currentStore = (): Store => {
  if (!current) throw new Error('There is no store yet')
  return current
}
