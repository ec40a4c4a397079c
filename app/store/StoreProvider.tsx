import { type ReactNode, useSyncExternalStore } from 'react'
import { Provider } from 'react-redux'
import { storeObject } from './storeObject'

const { store, persistor } = storeObject

/** Shows its children once what was kept from earlier is there. */
export const StoreProvider = ({ children }: { children: ReactNode }) => {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored)
  return isRestored && <Provider store={store}>{children}</Provider>
}
