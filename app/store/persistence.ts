// Saves a few slices of the store on the device, such as the preferences, and restores them at the next start of the app.

import { type Middleware, type Store } from 'redux'
import { type StoreAction } from './actions'
import { type RootState, rootReducer } from './rootReducer'
import { withoutNotificationTexts } from './slices/notifications'
import { createSliceStorage, type Slices, type StoredFields } from './sliceStorage'

const RESTORED = '@@persistence/RESTORED'

/** The root reducer. It also replaces slices by their restored state. */
export const persistedReducer = (state: Slices | undefined, action: StoreAction): RootState =>
  action.type === RESTORED
    ? ({ ...state, ...(action.slices as Slices) } as RootState)
    : rootReducer(state, action)

export interface Persistor {
  isRestored: () => boolean
  /** Calls the listener when the slices are restored. Returns the function that unsubscribes it. */
  subscribe: (listener: () => void) => () => void
  /**
   * Deletes what is saved on the device, except for the given fields. The store itself doesn't change: its next change is
   * saved again.
   */
  purge: (remaining?: StoredFields) => Promise<void>
}

/** Creates what saves and restores these slices for one store. */
export const makePersistence = (names: (keyof RootState)[]) => {
  const pick = (state: Slices): Slices => Object.fromEntries(names.map(name => [name, state[name]]))

  const sliceStorage = createSliceStorage()

  // Reading the stored slices takes a while. Actions that are dispatched meanwhile are repeated on the restored state.
  let earlyActions: StoreAction[] = []
  let isRestored = false
  const listeners = new Set<() => void>()

  const recordEarlyActions: Middleware = () => next => action => {
    // If a reducer throws, the action has changed nothing and isn't recorded.
    const done = next(action)
    if (!isRestored) earlyActions.push(action as StoreAction)
    return done
  }

  /** Saves the slices whenever one of them has changed. `saved` are those that the device has. */
  const saveChanges = (store: Store<RootState, StoreAction>, saved: Slices) => {
    let latest = saved
    store.subscribe(() => {
      const slices = pick(store.getState())
      if (names.every(name => slices[name] === latest[name])) return
      latest = slices
      sliceStorage.save(slices)
    })
  }

  /** Restores the slices, and saves their changes from then on. */
  const start = async (store: Store<RootState, StoreAction>) => {
    const initialState = store.getState()
    const stored = await sliceStorage.read()
    const found = names.filter(name => typeof stored[name] === 'object')
    const restored = found.reduce(
      (slices, name) => ({ ...slices, [name]: { ...initialState[name], ...stored[name] } }),
      initialState,
    )
    const notifications = withoutNotificationTexts(restored.notifications)
    const slices = pick(earlyActions.reduce(rootReducer, { ...restored, notifications }))
    isRestored = true
    earlyActions = []

    // Before the dispatch, so that the changes since the restore are saved, too.
    saveChanges(store, pick(restored))
    store.dispatch({ type: RESTORED, slices })
    for (const listener of listeners) listener()
  }

  const persistor: Persistor = {
    isRestored: () => isRestored,
    subscribe: listener => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    purge: sliceStorage.purge,
  }
  return { recordEarlyActions, start, persistor }
}
