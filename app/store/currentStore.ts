import { type Store } from './createStore'

let current: Store | undefined

/** Sets the store that `currentStore` returns. */
export const bindStore = (store: Store) => {
  current = store
}

/** The store, for code outside of components and thunks. Tests and the gallery bind stores of their own. */
export const currentStore = (): Store => {
  if (!current) throw new Error('There is no store yet')
  return current
}
