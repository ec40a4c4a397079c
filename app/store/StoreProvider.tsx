import { type ReactNode, useSyncExternalStore } from 'react'
import { Provider } from 'react-redux'
import { storeObject } from './storeObject'

const { store, persistor } = storeObject

/** Renders its children once the persisted slices are restored. */
export const StoreProvider = ({ children }: { children: ReactNode }) => {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored)
  return isRestored && <Provider store={store}>{children}</Provider>
}
