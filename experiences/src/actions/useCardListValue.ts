import { useSyncExternalStore } from 'react'
import { type CardListState } from './cardListState'
import { type CardList } from './createCardList'

/**
 * Returns a value that `select` computes from the state of the list. The component renders again whenever that value changes,
 * so it has to be a simple one: a new object each time would have it render forever.
 */
export const useCardListValue = <Value extends string | number | boolean>(
  list: CardList,
  select: (state: CardListState) => Value,
) => useSyncExternalStore(list.subscribe, () => select(list.getState()))
