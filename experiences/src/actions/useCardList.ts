import {
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useState,
  useSyncExternalStore,
} from 'react'
import { type ActionCardListHandle, type CardListHost } from './CardListHost'
import { createCardList } from './createCardList'

interface Options {
  /** Gets the functions with which the screen controls the list. */
  ref?: Ref<ActionCardListHandle>
  /** While the list is hidden it loads, but no card appears. */
  isHidden: boolean
}

/** Creates a list of action cards and its state, loads it, and closes it when the component unmounts. */
export const useCardList = (host: RefObject<CardListHost>, { ref, isHidden }: Options) => {
  const [list] = useState(() => createCardList(host))
  const state = useSyncExternalStore(list.subscribe, list.getState)
  useEffect(() => list.open(), [list])
  // A load may have brought entries whose cards are still to appear.
  useEffect(() => {
    if (!isHidden) list.revealNext()
  }, [list, isHidden, state.entries])
  useImperativeHandle(
    ref,
    () => ({
      toggleComplete: (id, isImmediate) => list.toggleComplete(id, { isImmediate }),
      forceReload: list.refresh,
      retry: list.retry,
    }),
    [list],
  )
  return { list, state }
}
