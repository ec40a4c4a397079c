import { onAppStateChange } from '@zelto/platform/appState'
import { type ReactNode, type RefObject } from 'react'
import { logActionCardViewed } from './actionEvents'
import { type CardListHost } from './CardListHost'
import { canToggle, getUnfinishedEntries, isBusy, isCardShown, keyOf } from './cardListState'
import { createCardListStore } from './createCardListStore'
import { createCardListSync } from './createCardListSync'
import { actionsOf } from './SingleAction'

/** How long the patient can undo "Done". Each further press starts the time anew, so that completions are sent together. */
const UNDO_MS = 2500

export type CardList = ReturnType<typeof createCardList>

/**
 * The model behind a list of action cards: its state, and everything that the cards and the screen can do with it. It isn't a
 * React hook, because it has to send what the patient has marked as complete even while the screen is being closed.
 */
export const createCardList = (host: RefObject<CardListHost>) => {
  const store = createCardListStore()
  const { getState, update, subscribe } = store
  const { load, loadOnceMore, startOver, sendMarked, ...sync } = createCardListSync(store, host)

  let sendTimer: ReturnType<typeof setTimeout> | undefined
  const sendNow = () => {
    clearTimeout(sendTimer)
    void sendMarked()
  }

  /** Logs that the current action of each card was viewed: once, and again after a refresh. */
  const logNewViews = () => {
    const { entries, viewedIds } = getState()
    const currentActions = entries.flatMap(entry => actionsOf(entry).find(({ endDate }) => !endDate) ?? [])
    const newActions = currentActions.filter(({ id }) => !viewedIds.includes(id))
    if (!newActions.length) return
    update({ viewedIds: [...viewedIds, ...newActions.map(({ id }) => id)] })
    for (const action of newActions) logActionCardViewed(host.current.analyticsClient, action)
  }

  return {
    host,
    getState,
    subscribe,

    /** Starts the first load. Returns a function that closes the list, and sends what is still marked. */
    open: () => {
      sync.open()
      const stopWatching = onAppStateChange(sendNow)
      return () => {
        stopWatching()
        clearTimeout(sendTimer)
        sync.sendMarkedAndClose()
      }
    },

    /** Loads again, once the list isn't busy any more. Visible cards stay meanwhile. If there are none, the list starts over. */
    refresh: () => {
      if (isBusy(getState())) return loadOnceMore()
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
      const { markedIds } = state
      const isMarked = markedIds.includes(id)
      update({ markedIds: isMarked ? markedIds.filter(each => each !== id) : [...markedIds, id] })
      clearTimeout(sendTimer)
      if (isImmediate) sendNow()
      else sendTimer = setTimeout(sendNow, UNDO_MS)
    },

    /**
     * Shows the next hidden card. `EntryCard` calls this each time that a card has opened or closed, so that the cards appear
     * one by one. Once all are there, the call logs them as viewed.
     */
    revealNext: () => {
      const { revealedKeys } = getState()
      const keys = getUnfinishedEntries(getState()).map(entry => keyOf(entry)!)
      const nextKey = keys.find(key => !revealedKeys.includes(key))
      if (nextKey) update({ revealedKeys: [...revealedKeys, nextKey] })
      else logNewViews()
    },

    showDetails: (details: ReactNode, id: string) => {
      update({ detailsId: id })
      host.current.displayActionDetails?.(details, id)
    },

    dismissNewHabit: () => update({ isNewHabitShown: false }),
  }
}
