import { LegendList, type LegendListRef, type LegendListState } from '@legendapp/list/react-native'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { dragBehavior } from '@zelto/platform/keyboard'
import { useRowsInPlace } from '@zelto/platform/rowsInPlace'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { memo, useCallback, useMemo, useRef } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from '../../../store/hooks'
import { selectChatRows } from '../../../store/slices/chat'
import { type ChatRow, chatRowKey, isUnsent } from '../../../store/unsentMessages'
import { openDialogOf } from './dialogs'
import { ListRow } from './ListRow'
import { PageButton } from './PageButton'
import { useNewestInView } from './useNewestInView'

const styles = StyleSheet.create({
  list: { flex: 1 },
  // A padding of the list instead of its last row. With each new message, another row would be the last one, and the list would
  // jerk.
  content: { paddingBottom: Space[5] },
})

// Constant elements, so that the list doesn't render them again for each new message.
const loadOlderButton = <PageButton place="older" />
const loadNewerButton = <PageButton place="newer" />

/**
 * Whether a row has a state of its own, which would be lost if the list unmounted it out of view: a form that the person is
 * filling in, or the feedback that they have given on search results of the assistant.
 */
const hasOwnState = (row: ChatRow) => !!openDialogOf(row) || (!isUnsent(row) && !!row.assistantSearchData)

const TOP_TOLERANCE = 10
const MIN_SCROLL_RANGE = 200

/**
 * Whether the list is at its top. As long as it is, the chat shows a banner with the coach. The banner makes the list shorter,
 * which lets it scroll further. With only a few messages, that could move it away from the top; the banner would close, open
 * again, and so on. So a list that can scroll by less than `MIN_SCROLL_RANGE` always counts as being at its top, and the limit is
 * twice as high for one that was there before (`wasAtTop`), because the banner is open then.
 */
const isAtTop = ({ scroll, scrollLength, contentLength }: LegendListState, wasAtTop: boolean) => {
  const scrollRange = contentLength - scrollLength
  return scroll <= TOP_TOLERANCE || scrollRange < MIN_SCROLL_RANGE * (wasAtTop ? 2 : 1)
}

interface Props {
  /** Whether the last message shows a hint to choose one of its options, if it has any. */
  showsHint: boolean
  /** Whether people can load newer messages after they have opened the chat at an older one. */
  canLoadNewer: boolean
  /** Called when the list has appeared, and whenever it scrolls. */
  onScroll: (isAtTop: boolean) => void
}

/** The messages of the chat, the newest at the bottom. */
export const ChatList = memo(({ showsHint, canLoadNewer, onScroll }: Props) => {
  const list = useRef<LegendListRef>(null)
  const rowsInPlace = useRowsInPlace(list, useSelector(selectChatRows), chatRowKey)
  const rows = rowsInPlace.data
  const label = useMessageText(messages.messagesTab)
  const maintainScrollAtEnd = useNewestInView(list, rows)
  const renderRow = useCallback(
    ({ item }: { item: ChatRow }) => <ListRow message={item} showsHint={showsHint} />,
    [showsHint],
  )
  const alwaysRender = useMemo(() => ({ keys: rows.filter(hasOwnState).map(chatRowKey) }), [rows])

  const wasAtTop = useRef(false)
  const reportPosition = () => {
    // LegendList may call this once more after it was unmounted.
    if (!list.current) return
    wasAtTop.current = isAtTop(list.current.getState(), wasAtTop.current)
    onScroll(wasAtTop.current)
  }

  return (
    <LegendList
      ref={list}
      {...rowsInPlace}
      keyExtractor={chatRowKey}
      renderItem={renderRow}
      extraData={showsHint}
      // Otherwise another message could get the state of a row, such as an open dialog.
      recycleItems={false}
      alwaysRender={alwaysRender}
      estimatedItemSize={80}
      // The chat opens at its newest message. If there are only a few, they are at the bottom.
      initialScrollAtEnd
      alignItemsAtEnd
      maintainScrollAtEnd={maintainScrollAtEnd}
      onReady={reportPosition}
      onScroll={reportPosition}
      scrollEventThrottle={50}
      // Lets people scroll the list by keyboard.
      tabIndex={0}
      role="group"
      aria-label={label}
      {...dragBehavior()}
      style={styles.list}
      contentContainerStyle={styles.content}
      ListHeaderComponent={loadOlderButton}
      ListFooterComponent={canLoadNewer ? loadNewerButton : null}
    />
  )
})
