import { type ReactNode, startTransition, useEffect, useState } from 'react'
import { type NativeScrollEvent, ScrollView, View, type ViewProps } from 'react-native'
import { NO_ROW } from './useActiveRow'

/** More rows than usually fit into a pane with a height limit. */
const FIRST_ROWS = 12
/** How many rows a slow phone can add without a noticeable pause. */
const ROWS_PER_STEP = 40

/**
 * How many rows to draw: at first only those that can be seen, then more with each `drawMore`. Another array of rows
 * begins with the first ones again.
 */
const useDrawnRows = (rows: readonly unknown[], active: number) => {
  const [drawn, setDrawn] = useState({ rows, count: FIRST_ROWS })
  const drawnCount = drawn.rows === rows ? drawn.count : FIRST_ROWS
  // The arrow keys may have gone beyond the drawn rows.
  const count = Math.max(drawnCount, active + FIRST_ROWS)
  return {
    count,
    hasMore: count < rows.length,
    // As a transition, so that the app answers presses and keys before it draws the rows.
    drawMore: () => startTransition(() => setDrawn({ rows, count: count + ROWS_PER_STEP })),
  }
}

/** Whether less than one more page of rows is left below what is visible. */
const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + 2 * layoutMeasurement.height > contentSize.height

interface Props<Row> {
  /** Pass the same array as long as the rows are the same (`useMemo`): a new one is drawn from its beginning again. */
  rows: readonly Row[]
  render: (row: Row, index: number) => ReactNode
  /** The index of the row that the arrow keys have reached. */
  active?: number
  /** A pane with a height limit scrolls. Without one it is as high as all of its rows. */
  maxHeight?: number
  /** For the view around the rows. */
  list?: ViewProps
}

/**
 * The rows of a pane that opens under a field. A long list appears at once, because only its first rows are drawn at
 * first. The others follow when the person scrolls towards them, or in a pane that doesn't scroll right afterwards.
 */
export const PaneRows = <Row,>({ rows, render, active = NO_ROW, maxHeight, list }: Props<Row>) => {
  const { count, hasMore, drawMore } = useDrawnRows(rows, active)
  const isScrollable = !!maxHeight
  useEffect(() => {
    if (!isScrollable && hasMore) drawMore()
  })

  const drawnRows = <View {...list}>{rows.slice(0, count).map(render)}</View>
  if (!isScrollable) return drawnRows
  return (
    <ScrollView
      // The arrow keys already scroll to the active row, so the Tab key needn't stop at the scroll view.
      tabIndex={-1}
      style={{ maxHeight }}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      // Should the first rows be so low that all of them fit, they couldn't be scrolled, and `onScroll` would never add more.
      onContentSizeChange={(_width, height) => {
        if (hasMore && height <= maxHeight) drawMore()
      }}
      onScroll={({ nativeEvent }) => {
        if (hasMore && isNearEnd(nativeEvent)) drawMore()
      }}
    >
      {drawnRows}
    </ScrollView>
  )
}
