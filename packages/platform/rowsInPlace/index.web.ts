import { type RefObject, useLayoutEffect, useState } from 'react'
import { type List } from './List'

/**
 * For a `LegendList` that loads older rows above the others: keeps what is in view in its place. Returns properties for it.
 *
 * New rows have an estimated height until they are measured. Then they move the others once more, and the list has to correct
 * that. With `maintainVisibleContentPosition.data`, it does so in the next frame, and only knows for 300 ms where the rows in view
 * were. A slow device takes longer. Without that property the list corrects their place at once, but has to be told to hold it
 * before older rows are added. So the older rows reach the list one render later than the hook.
 */
export const useRowsInPlace = <Row>(
  list: RefObject<List | null>,
  rows: Row[],
  keyOf: (row: Row) => string,
) => {
  const [shownRows, showRows] = useState(rows)
  const newestKey = (someRows: Row[]) => someRows.slice(-1).map(keyOf)[0]
  const hasOlderRows = rows.length > shownRows.length && newestKey(rows) === newestKey(shownRows)

  // All other changes reach the list at once.
  if (rows !== shownRows && !hasOlderRows) showRows(rows)
  useLayoutEffect(() => {
    if (!hasOlderRows) return
    // A list that is at its end stays there by itself.
    if (!list.current?.getState().isFollowingEnd) {
      list.current?.anchorVisibleContent()
      // Runs once the older rows in view are measured. If the list held its place any longer, the rows would move when the button
      // above them disappears.
      queueMicrotask(() => list.current?.cancelScroll())
    }
    // oxlint-disable-next-line react/set-state-in-effect -- Nothing is painted before the next render.
    showRows(rows)
  }, [list, rows, hasOlderRows])
  return { data: shownRows, maintainVisibleContentPosition: { data: false } }
}
