import { nativeConfiguration } from '@zelto/platform/configuration'
import { captureException } from '@zelto/platform/crashReporter'
import { applyMiddleware, legacy_createStore, type Middleware, type Store as ReduxStore } from 'redux'
import { type AsyncAction, type Dispatch, type StoreAction } from './actions'
import { makePersistence, persistedReducer, type Persistor } from './persistence'
import { type RootState } from './rootReducer'

export type Store = Omit<ReduxStore<RootState, StoreAction>, 'dispatch'> & { dispatch: Dispatch }

export interface StoreObject {
  store: Store
  persistor: Persistor
}

/** Runs an action that is a function (`AsyncAction`). */
const runAsyncActions: Middleware =
  ({ dispatch, getState }) =>
  next =>
  action =>
    typeof action === 'function'
      ? (action as AsyncAction<unknown>)(dispatch as Dispatch, getState)
      : next(action)

const reportExceptions: Middleware = () => next => action => {
  try {
    return next(action)
  } catch (error) {
    // Reports only the type of the action, because its other fields may be personal data.
    captureException(error, { extra: { action: (action as StoreAction).type } })
    throw error
  }
}

/** Creates a store. The app has one (`storeObject`), and each test creates its own. */
export const createStore = (state: Partial<RootState> = {}): StoreObject => {
  const persistence = makePersistence([
    'appPreferences',
    'notifications',
    ...(nativeConfiguration.DEBUG_MODE ? (['config'] as const) : []),
  ])
  const store = legacy_createStore(
    persistedReducer,
    state as RootState,
    applyMiddleware(runAsyncActions, persistence.recordEarlyActions, reportExceptions),
  )
  void persistence.start(store)
  return { store: store as unknown as Store, persistor: persistence.persistor }
}
