import { useState } from 'react'

/** The active row while there is none. */
export const NO_ROW = -1

interface Rows {
  count: number
  /** What the rows are filtered by. */
  query: string
  isOpen: boolean
}

/**
 * The index of the row that the arrow keys have reached in a list, and a function that sets it. Closing the list and
 * another query both set it back to `NO_ROW`.
 */
export const useActiveRow = ({ count, query, isOpen }: Rows) => {
  const [reached, setReached] = useState({ index: NO_ROW, query })
  if (!isOpen && reached.index !== NO_ROW) setReached({ index: NO_ROW, query })

  const isStale = reached.query !== query || reached.index >= count
  const setActive = (index: number) => setReached({ index, query })
  return [isStale ? NO_ROW : reached.index, setActive] as const
}
