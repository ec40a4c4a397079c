import { captureException } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { type Middleware, type Store } from 'redux'
import { type StoreAction } from './actions'
import { type RootState, rootReducer } from './rootReducer'

type Slices = Partial<RootState>
type KeptFields = { [Name in keyof RootState]?: Partial<RootState[Name]> }

const KEY = 'root'
const RESTORED = '@@persistence/RESTORED'

/** The root reducer, which also takes over the slices that are restored. */
export const persistedReducer = (state: Slices | undefined, action: StoreAction): RootState =>
  action.type === RESTORED
    ? ({ ...state, ...(action.slices as Slices) } as RootState)
    : rootReducer(state, action)

const readKept = async (): Promise<Slices> => {
  try {
    const kept: unknown = JSON.parse((await storage.getItem(KEY)) ?? '{}')
    return typeof kept === 'object' && kept ? (kept as Slices) : {}
  } catch {
    return {}
  }
}

export interface Persistor {
  isRestored: () => boolean
  /** Calls the listener once the slices are restored. Gives the function that unsubscribes it. */
  subscribe: (listener: () => void) => () => void
  /** Deletes the stored slices, except for the given fields. The store itself doesn't change. */
  purge: (kept?: KeptFields) => Promise<void>
}

/** Stores some slices on the device, and restores them at the next start of the app. */
export const makePersistence = (names: (keyof RootState)[]) => {
  const pick = (state: Slices): Slices => Object.fromEntries(names.map(name => [name, state[name]]))

  // Reading the stored slices takes a while. Actions dispatched meanwhile are replayed on the restored state.
  let early: StoreAction[] = []
  let isRestored = false
  const listeners = new Set<() => void>()

  const remember: Middleware = () => next => action => {
    // If a reducer throws, the action has changed nothing and isn't recorded.
    const done = next(action)
    if (!isRestored) early.push(action as StoreAction)
    return done
  }

  const restore = async (store: Store<RootState, StoreAction>, start: RootState) => {
    const kept = await readKept()
    const known = names.filter(name => typeof kept[name] === 'object')
    const first = known.reduce(
      (slices, name) => ({ ...slices, [name]: { ...start[name], ...kept[name] } }),
      start,
    )
    const slices = pick(early.reduce(rootReducer, first))
    isRestored = true
    early = []
    store.dispatch({ type: RESTORED, slices })
    for (const listener of listeners) listener()
    return slices
  }

  /** Writes the slices whenever one has changed. Of several changes during a write only the last is written. */
  const follow = (store: Store<RootState, StoreAction>, restored: Slices) => {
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
    follow(store, await restore(store, store.getState()))

  const persistor: Persistor = {
    isRestored: () => isRestored,
    subscribe: listener => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
    purge: kept => (kept ? storage.setItem(KEY, JSON.stringify(kept)) : storage.removeItem(KEY)),
  }
  return { remember, start, persistor }
}
