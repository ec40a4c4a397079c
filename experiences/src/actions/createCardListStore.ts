import { type CardListState, initialCardListState } from './cardListState'

export type CardListStore = ReturnType<typeof createCardListStore>

/** Holds the state of a list of action cards, in the form that React's `useSyncExternalStore` asks for. */
export const createCardListStore = () => {
  const listeners = new Set<() => void>()
  let state = initialCardListState
  return {
    getState: () => state,
    update: (changes: Partial<CardListState>) => {
      state = { ...state, ...changes }
      for (const listener of listeners) listener()
    },
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => void listeners.delete(listener)
    },
  }
}
