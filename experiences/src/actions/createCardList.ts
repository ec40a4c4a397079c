import { onAppStateChange } from '@zelto/platform/appState'
import { type ReactNode, type RefObject } from 'react'
import { logActionCardViewed } from './actionEvents'
import { type CardListHost } from './CardListHost'
import { canToggle, getOpenActions, isBusy, isCardShown, isEntryOver, keyOf } from './cardListState'
import { createCardListStore } from './createCardListStore'
import { createCardListSync } from './createCardListSync'

/** How long the patient can undo "Done". Each further press starts the time anew, so that completions are sent together. */
const UNDO_MS = 2500

export type CardList = ReturnType<typeof createCardList>

/**
 * The model behind a list of action cards: its state, and everything that the cards and the screen can do with it. It isn't a React
 * hook, because it has to send what the patient has marked as complete even while the screen is being closed.
 */
export const createCardList = (host: RefObject<CardListHost>) => {
  const store = createCardListStore()
  const { getState, update, subscribe } = store
  const { load, startOver, sendMarked, ...sync } = createCardListSync(store, host)

  let sendTimer: ReturnType<typeof setTimeout> | undefined
  const sendNow = () => {
    clearTimeout(sendTimer)
    void sendMarked()
  }

  return {
    host,
    getState,
    subscribe,

    /** Starts the first load. Returns a function that closes the list. */
    open: () => {
      sync.open()
      const stopWatching = onAppStateChange(sendNow)
      return () => {
        stopWatching()
        clearTimeout(sendTimer)
        sync.close()
      }
    },

    /** Loads again, unless the list is busy. Cards on show stay until the answer is there. */
    refresh: () => {
      if (isBusy(getState())) return
      const hasCards = getState().entries.some(entry => isCardShown(getState(), entry))
      if (!hasCards) return startOver()
      update({ viewedIds: [] })
      void load()
    },

    /** Loads again if the error is shown. */
    retry: () => {
      if (!getState().isErrorShown) return
      update({ isErrorShown: false })
      void load()
    },

    /** Marks an action as complete, or as open again. If `isImmediate`, it is sent at once and can't be undone. */
    toggleComplete: (id: string, { isImmediate = false } = {}) => {
      const state = getState()
      if (!canToggle(state, id)) return
      const otherIds = state.markedIds.filter(each => each !== id)
      const isMarked = otherIds.length < state.markedIds.length
      update({ markedIds: isMarked ? otherIds : [...otherIds, id] })
      clearTimeout(sendTimer)
      sendTimer = setTimeout(sendNow, isImmediate ? 1 : UNDO_MS)
    },

    /**
     * Reveals the next card. The components call this whenever no card is moving, so that the cards appear one by one. When all are
     * there, the current action of each one is logged as viewed.
     */
    revealNext: () => {
      const state = getState()
      const { entries, revealedKeys, viewedIds } = state
      const next = entries.find(entry => !isEntryOver(state, entry) && !revealedKeys.includes(keyOf(entry)!))
      if (next) return update({ revealedKeys: [...revealedKeys, keyOf(next)!] })

      const currentActions = entries.flatMap(entry => getOpenActions([entry]).slice(0, 1))
      const newActions = currentActions.filter(({ id }) => !viewedIds.includes(id))
      if (!newActions.length) return undefined
      update({ viewedIds: [...viewedIds, ...newActions.map(({ id }) => id)] })
      for (const action of newActions) logActionCardViewed(host.current.analyticsClient, action)
    },

    showDetails: (details: ReactNode, id: string) => {
      update({ openDetailsId: id })
      host.current.displayActionDetails?.(details, id)
    },

    dismissNewHabit: () => update({ isNewHabitShown: false }),
  }
}
