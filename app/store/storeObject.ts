import { createStore } from './createStore'
import { bindStore } from './currentStore'

/** The app's store, with the persistor that stores some of its slices on the device. */
export const storeObject = createStore()
bindStore(storeObject.store)

export const configureStore = () => storeObject
