import { type ReactNode, startTransition, useEffect, useState } from 'react'
import { type NativeScrollEvent, ScrollView, View, type ViewProps } from 'react-native'

// About what is seen of an open pane, and what a slow phone adds without a pause.
const FIRST = 12
const MORE = 40

const isNearEnd = ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) =>
  contentOffset.y + 2 * layoutMeasurement.height > contentSize.height

interface Props<Row> {
  rows: readonly Row[]
  render: (row: Row, index: number) => ReactNode
  /** The row that the arrow keys have reached. */
  active?: number
  /** Higher panes scroll. */
  maxHeight?: number
  /** For the view around the rows. */
  list?: ViewProps
}

/**
 * The rows of a pane. Of a long list the first ones appear at once. The others follow when they are scrolled to, or in a
 * pane that doesn't scroll while the person does nothing.
 */
export const PaneRows = <Row,>({ rows, render, active = -1, maxHeight, list }: Props<Row>) => {
  const [shown, show] = useState({ rows, count: FIRST })
  const count = Math.max(shown.rows === rows ? shown.count : FIRST, active + FIRST)
  const hasMore = count < rows.length
  const showMore = () => startTransition(() => show({ rows, count: count + MORE }))
  useEffect(() => {
    if (!maxHeight && hasMore) showMore()
  })
  const view = <View {...list}>{rows.slice(0, count).map(render)}</View>
  if (!maxHeight) return view
  return (
    <ScrollView
      // Arrow keys scroll it, so the Tab key passes it by.
      tabIndex={-1}
      style={{ maxHeight }}
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={50}
      onScroll={({ nativeEvent }) => {
        if (hasMore && isNearEnd(nativeEvent)) showMore()
      }}
    >
      {view}
    </ScrollView>
  )
}
