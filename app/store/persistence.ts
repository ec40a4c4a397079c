import { captureException } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { type Middleware, type Store } from 'redux'
import { type StoreAction } from './actions'
import { type RootState, rootReducer } from './rootReducer'

type Slices = Partial<RootState>
type StoredFields = { [Name in keyof RootState]?: Partial<RootState[Name]> }

const KEY = 'root'
const RESTORED = '@@persistence/RESTORED'

/** The root reducer, which also takes over the slices that are restored. */
export const persistedReducer = (state: Slices | undefined, action: StoreAction): RootState =>
  action.type === RESTORED
    ? ({ ...state, ...(action.slices as Slices) } as RootState)
    : rootReducer(state, action)

const readStored = async (): Promise<Slices> => {
  try {
    const stored: unknown = JSON.parse((await storage.getItem(KEY)) ?? '{}')
    return typeof stored === 'object' && stored ? (stored as Slices) : {}
  } catch {
    return {}
  }
}

export interface Persistor {
  isRestored: () => boolean
  /** Calls the listener once the slices are restored. Gives the function that unsubscribes it. */
  subscribe: (listener: () => void) => () => void
  /** Deletes the stored slices, except for the given fields. The store itself doesn't change. */
  purge: (remaining?: StoredFields) => Promise<void>
}

/** Stores some slices on the device, and restores them at the next start of the app. */
export const makePersistence = (names: (keyof RootState)[]) => {
  const pick = (state: Slices): Slices => Object.fromEntries(names.map(name => [name, state[name]]))

  // Reading the stored slices takes a while. Actions dispatched meanwhile are replayed on the restored state.
  let earlyActions: StoreAction[] = []
  let isRestored = false
  const listeners = new Set<() => void>()

  const recordEarlyActions: Middleware = () => next => action => {
    // If a reducer throws, the action has changed nothing and isn't recorded.
    const done = next(action)
    if (!isRestored) earlyActions.push(action as StoreAction)
    return done
  }

  const restore = async (store: Store<RootState, StoreAction>, start: RootState) => {
    const stored = await readStored()
    const found = names.filter(name => typeof stored[name] === 'object')
    const restored = found.reduce(
      (slices, name) => ({ ...slices, [name]: { ...start[name], ...stored[name] } }),
      start,
    )
    const slices = pick(earlyActions.reduce(rootReducer, restored))
    isRestored = true
    earlyActions = []
    store.dispatch({ type: RESTORED, slices })
    for (const listener of listeners) listener()
    return slices
  }

  /** Writes the slices whenever one has changed. Of several changes during a write only the last is written. */
  const saveChanges = (store: Store<RootState, StoreAction>, restored: Slices) => {
    let latest = restored
    let writing = Promise.resolve()
    store.subscribe(() => {
      const now = pick(store.getState())
      if (names.every(name => now[name] === latest[name])) return
      latest = now
      writing = writing
        .then(() => (now === latest ? storage.setItem(KEY, JSON.stringify(now)) : undefined))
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
    purge: remaining =>
      remaining ? storage.setItem(KEY, JSON.stringify(remaining)) : storage.removeItem(KEY),
  }
  return { recordEarlyActions, start, persistor }
}
