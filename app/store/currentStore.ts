import { type Store } from './createStore'

let current: Store | undefined

/** Code that runs outside screens works on this store from now on. */
export const bindStore = (store: Store) => {
  current = store
}

/** The store, for code that it is made of and so can't import it. */
export const currentStore = (): Store => {
  if (!current) throw new Error('There is no store yet')
  return current
}
