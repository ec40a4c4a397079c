import { type RefObject } from 'react'
import { type List } from './List'

/**
 * For a `LegendList` that loads older rows above the others: keeps what is in view in its place. On phones the list does so by
 * itself. Returns properties for it.
 */
export const useRowsInPlace = <Row>(
  _list: RefObject<List | null>,
  rows: Row[],
  _keyOf: (row: Row) => string,
) => ({ data: rows, maintainVisibleContentPosition: { data: true } })
