import { createStore } from './createStore'
import { bindStore } from './currentStore'

/** The store of the app and the keeper of what outlives it. */
export const storeObject = createStore()
bindStore(storeObject.store)

export const configureStore = () => storeObject
