// Saves a few slices of the store on the device, such as the preferences, and restores them at the next start of the app.

import { captureException } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { noop } from '@zelto/utils/noop'
import { type Middleware, type Store } from 'redux'
import { type StoreAction } from './actions'
import { type RootState, rootReducer } from './rootReducer'

type Slices = Partial<RootState>
type StoredFields = { [Name in keyof RootState]?: Partial<RootState[Name]> }

const STORAGE_KEY = 'root'
const RESTORED = '@@persistence/RESTORED'

/** The root reducer. It also replaces slices by their restored state. */
export const persistedReducer = (state: Slices | undefined, action: StoreAction): RootState =>
  action.type === RESTORED
    ? ({ ...state, ...(action.slices as Slices) } as RootState)
    : rootReducer(state, action)

/**
 * Returns no slices if the device can't read them, or if the text is damaged. The store then keeps its
 * initial state, and the next change replaces what is stored: otherwise nothing could ever be saved again.
 */
const readStored = async (): Promise<Slices> => {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(STORAGE_KEY)) ?? '{}')
    return typeof stored === 'object' && stored ? (stored as Slices) : {}
  } catch {
    return {}
  }
}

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

  /** Writes and deletions run one after the other. Never rejects. */
  let lastWrite: Promise<unknown> = Promise.resolve()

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

  /** Returns the restored slices. */
  const restore = async (store: Store<RootState, StoreAction>, initialState: RootState) => {
    const stored = await readStored()
    const found = names.filter(name => typeof stored[name] === 'object')
    const restored = found.reduce(
      (slices, name) => ({ ...slices, [name]: { ...initialState[name], ...stored[name] } }),
      initialState,
    )
    const slices = pick(earlyActions.reduce(rootReducer, restored))
    isRestored = true
    earlyActions = []
    store.dispatch({ type: RESTORED, slices })
    for (const listener of listeners) listener()
    return slices
  }

  /** Saves the slices whenever one of them has changed. */
  const saveChanges = (store: Store<RootState, StoreAction>, restored: Slices) => {
    let latest = restored
    store.subscribe(() => {
      const slices = pick(store.getState())
      if (names.every(name => slices[name] === latest[name])) return
      latest = slices
      // During the write before this one there may be another change, which then writes the newer state.
      lastWrite = lastWrite
        .then(() => (slices === latest ? storage.setItem(STORAGE_KEY, JSON.stringify(slices)) : undefined))
        .catch(captureException)
    })
  }

  const start = async (store: Store<RootState, StoreAction>) =>
    saveChanges(store, await restore(store, store.getState()))

  const persistor: Persistor = {
    isRestored: () => isRestored,
    subscribe: listener => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    purge: remaining => {
      // Waits, because a change that is still being written would otherwise bring the deleted fields back.
      const deletion = lastWrite.then(() =>
        remaining ? storage.setItem(STORAGE_KEY, JSON.stringify(remaining)) : storage.removeItem(STORAGE_KEY),
      )
      lastWrite = deletion.catch(noop)
      return deletion
    },
  }
  return { recordEarlyActions, start, persistor }
}
