import { captureException } from '@zelto/platform/crashReporter'
import { storage } from '@zelto/platform/storage'
import { type Middleware, type Store } from 'redux'
import { type StoreAction } from './actions'
import { type RootState, rootReducer } from './rootReducer'

type Slices = Partial<RootState>
type KeptFields = { [Name in keyof RootState]?: Partial<RootState[Name]> }

const KEY = 'root'
const RESTORED = '@@persistence/RESTORED'

/** The root reducer, which also takes in the slices that were kept. */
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
  /** Calls back once the slices are restored; the answer ends that. */
  subscribe: (listener: () => void) => () => void
  /** Forgets what was kept, but for the fields that are given, and leaves the store as it is. */
  purge: (kept?: KeptFields) => Promise<void>
}

/** Keeps some slices from one start of the app to the next. */
export const makePersistence = (names: (keyof RootState)[]) => {
  const pick = (state: Slices): Slices => Object.fromEntries(names.map(name => [name, state[name]]))

  // The kept slices arrive late. They take their place at the very start, and what happened since happens to them too.
  let early: StoreAction[] = []
  let isRestored = false
  const listeners = new Set<() => void>()

  const remember: Middleware = () => next => action => {
    // One that fails throws here, and has changed nothing.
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

  /** Writes the slices whenever one has changed. While a write runs, only the latest of the next ones counts. */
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
