import { type RefObject } from 'react'
import { type CardListHost } from './CardListHost'
import { getIncompleteActions, getMarkedActions, getUnfinishedEntries, isBusy, keyOf } from './cardListState'
import { type CardListStore } from './createCardListStore'
import { createPatientRequest } from './createPatientRequest'
import { createRetryLimit } from './createRetryLimit'
import { getAllActions } from './getAllActions'
import { markAction, type MarkActionResult } from './markAction'
import { reportCompletions } from './reportCompletions'
import { getChangesAfterSending, getFailedIds, isReloadNeeded } from './sendingResults'

/** Gives the cards time to be drawn before the screen shows them. */
const DONE_LOADING_MS = 333

/**
 * Keeps a list of action cards in sync with the back end, in these steps:
 * 1. `load` loads the actions.
 * 2. `sendMarked` sends those that the patient has marked as complete: after each load, and when `createCardList` calls it.
 * 3. `finishSending` stores what the back end has accepted. Then it goes on with step 1 if the list is outdated, or else with
 *    step 2 for what was marked meanwhile.
 *
 * After a failure the actions are silently loaded again. Only a second failure in a row shows the error.
 */
export const createCardListSync = ({ getState, update }: CardListStore, host: RefObject<CardListHost>) => {
  const request = createPatientRequest(host)
  let isListOpen = false
  let loadCount = 0
  /** Whether somebody has asked for the latest actions since the last load has begun. */
  let isLoadWanted = false
  let doneLoadingTimer: ReturnType<typeof setTimeout> | undefined

  const { retryOrShowError, allowRetry, forbidRetry } = createRetryLimit(() => {
    update({ isErrorShown: true })
    host.current.doneLoading?.()
  })

  const load = async () => {
    const thisLoad = ++loadCount
    isLoadWanted = false
    update({ isLoading: true })
    const { careProtocols } = host.current
    const entries = await request((zeltoId, client) => getAllActions(zeltoId, client, careProtocols))
    const isSuperseded = thisLoad !== loadCount
    if (!isListOpen || isSuperseded) return
    if (!entries) {
      update({ isLoading: false })
      return retryOrShowError(load)
    }

    // A marked action that isn't among them any more was completed elsewhere, or by a request whose answer was lost.
    const incompleteIds = getIncompleteActions(entries).map(({ id }) => id)
    const markedIds = getState().markedIds.filter(id => incompleteIds.includes(id))
    update({ entries, markedIds, isLoading: false, isErrorShown: false })
    // The cards of the first load are there at once. After later loads, new cards appear one by one: see `revealNext`.
    if (thisLoad === 1) update({ revealedKeys: getUnfinishedEntries(getState()).map(entry => keyOf(entry)!) })

    // Marked actions may be here because they couldn't be sent before. If that fails again, the error has to be shown.
    if (!markedIds.length) allowRetry()
    void sendMarked()

    host.current.onRetrieveActions?.(entries)
    clearTimeout(doneLoadingTimer)
    doneLoadingTimer = setTimeout(() => host.current.doneLoading?.(), DONE_LOADING_MS)

    // While completions are being sent, `finishSending` sees to it.
    if (isLoadWanted && !isBusy(getState())) void load()
  }

  /** Empties the list and loads it, with only one try. Marked actions are kept and sent after the load. */
  const startOver = () => {
    forbidRetry()
    update({ entries: [], revealedKeys: [], viewedIds: [] })
    void load()
  }

  /**
   * Sends the marked actions that are listed. While others are being sent they wait, and are sent after those. If the list is
   * closing they can't wait, since `finishSending` won't run any more.
   */
  const sendMarked = async ({ isClosing = false } = {}) => {
    // The details of an action may still be open after the list has closed, even when another patient has logged in.
    if (!isListOpen) return
    const { markedIds, sendingIds: previousIds, detailsId } = getState()
    const markedActions = getMarkedActions(getState())
    const hasToWait = previousIds.length > 0 && !isClosing
    if (!markedActions.length || hasToWait) return

    const sendingIds = markedActions.map(({ id }) => id)
    update({ sendingIds, markedIds: markedIds.filter(id => !sendingIds.includes(id)) })

    const { timezone = 'UTC', closeActionDetails } = host.current
    // The details of an action have a button to undo its completion, for which it is too late now.
    if (detailsId && sendingIds.includes(detailsId)) closeActionDetails?.()

    const results = await Promise.all(
      markedActions.map(action =>
        request((zeltoId, client) => markAction(zeltoId, action, client, timezone)),
      ),
    )
    if (isListOpen) finishSending(results.filter(result => !!result))
  }

  const finishSending = (results: MarkActionResult[]) => {
    const { isLoading, isErrorShown } = getState()
    const hasFailed = getFailedIds(getState(), results).length > 0
    update(getChangesAfterSending(getState(), results))

    if (hasFailed) retryOrShowError(startOver)
    else {
      allowRetry()
      update({ isErrorShown: false })
      // A load that is under way may have begun before the completion, and so return the actions as incomplete.
      const isOutdated =
        isLoading || isErrorShown || isLoadWanted || isReloadNeeded(getState().entries, results)
      void (isOutdated ? load() : sendMarked())
    }
    reportCompletions(results, host.current, { getState })
  }

  return {
    load,
    /** For a list that is busy: what is under way may have begun before the actions have changed. */
    loadOnceMore: () => {
      isLoadWanted = true
    },
    startOver,
    sendMarked,
    open: () => {
      isListOpen = true
      void load()
    },
    /** Answers that arrive after this are ignored. */
    sendMarkedAndClose: () => {
      clearTimeout(doneLoadingTimer)
      void sendMarked({ isClosing: true })
      isListOpen = false
    },
  }
}
