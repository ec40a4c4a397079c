import { LegendList, type LegendListState } from '@legendapp/list/react-native'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { dragBehavior } from '@zelto/platform/keyboard'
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
  // If the last row had this space, each new message would take it over, and the list would jerk.
  end: { paddingBottom: Space[5] },
})

// The same elements each time, so that a new message doesn't draw them anew.
const olderPages = <PageButton place="older" />
const newerPages = <PageButton place="newer" />

/** A form that is being filled in, or a thumb that was chosen below results, must last while its row is out of view. */
const hasOwnState = (row: ChatRow) => !!openDialogOf(row) || (!isUnsent(row) && !!row.assistantSearchData)

const TOP = 10
/** A list that scrolls by less than this counts as being at its top. */
const LEAST_SCROLL = 200

/**
 * At the top the banner with the coach appears, and makes the list less high. If the list scrolls by little, this could
 * move it away from its top, and the banner would come and go without end. So the limit is higher while the banner is there.
 */
const isAtTop = ({ scroll, scrollLength, contentLength }: LegendListState, wasAtTop: boolean) =>
  scroll <= TOP || contentLength - scrollLength < LEAST_SCROLL * (wasAtTop ? 2 : 1)

interface Props {
  /** Invites to answer the dialog of the last message. */
  showsHint: boolean
  canLoadNewer: boolean
  /** Told at first and at each move of the list whether it is at its top. */
  onMove: (isAtTop: boolean) => void
}

export const ChatList = memo(({ showsHint, canLoadNewer, onMove }: Props) => {
  const rows = useSelector(selectChatRows)
  const label = useMessageText(messages.messagesTab)
  const newestInView = useNewestInView(rows)
  const renderRow = useCallback(
    ({ item }: { item: ChatRow }) => <ListRow message={item} showsHint={showsHint} />,
    [showsHint],
  )
  const alwaysRender = useMemo(() => ({ keys: rows.filter(hasOwnState).map(chatRowKey) }), [rows])

  const wasAtTop = useRef(false)
  const tellPosition = () => {
    // The list may still call this when it has already gone.
    const list = newestInView.ref.current
    if (!list) return
    wasAtTop.current = isAtTop(list.getState(), wasAtTop.current)
    onMove(wasAtTop.current)
  }

  return (
    <LegendList
      {...newestInView}
      data={rows}
      keyExtractor={chatRowKey}
      renderItem={renderRow}
      // What is open or loading in a row belongs to its message, so no row is used again for another one.
      recycleItems={false}
      extraData={showsHint}
      alwaysRender={alwaysRender}
      estimatedItemSize={80}
      // The chat opens at its newest message. A few messages stand at the bottom.
      initialScrollAtEnd
      alignItemsAtEnd
      // What is being read stays in place while older messages are added above it.
      maintainVisibleContentPosition={{ data: true }}
      onReady={tellPosition}
      onScroll={tellPosition}
      scrollEventThrottle={50}
      // The keyboard can scroll it.
      tabIndex={0}
      role="group"
      aria-label={label}
      {...dragBehavior()}
      style={styles.list}
      contentContainerStyle={styles.end}
      ListHeaderComponent={olderPages}
      ListFooterComponent={canLoadNewer ? newerPages : null}
    />
  )
})
