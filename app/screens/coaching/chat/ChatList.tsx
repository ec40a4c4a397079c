import { LegendList, type LegendListRef, type LegendListState } from '@legendapp/list/react-native'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { dragBehavior } from '@zelto/platform/keyboard'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { memo, type ReactNode, useCallback, useDeferredValue, useEffect, useMemo, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchChatMessages } from '../../../actions/chat/fetchChatMessages'
import { LoadMoreButton } from '../../../components/buttons/LoadMoreButton'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'
import { type ChatRow, chatRowKey } from '../../../store/chatMessages'
import { type PageDirection } from '../../../store/creators/chat'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectChatRows, selectNewerLink, selectOlderLink } from '../../../store/slices/chat'
import { ChatRowRenderer } from './ChatRowRenderer'
import { isWaitingForChoice, openDialogOf } from './dialogs'
import { SupportLine } from './SupportLine'

const styles = StyleSheet.create({
  list: { flex: 1 },
  column: { alignSelf: 'center' },
  // In a row it would change the height of the last one with each new message, and the list would jerk.
  end: { paddingBottom: Space[5] },
  // There is room for it before it comes, far enough from the button of a message that wasn't sent.
  supportLine: { minHeight: 18, marginTop: Space[6] },
  pageButton: { marginVertical: Space[3] },
})

/** In a wide window the messages stand in its middle. */
const Column = ({ children }: { children: ReactNode }) => (
  <ContentContainer maxWidth={MAX_CONTENT_WIDTH} style={styles.column}>
    {children}
  </ContentContainer>
)

const PageButton = ({ direction }: { direction: PageDirection }) => {
  const dispatch = useDispatch()
  const source = useSelector(direction === 'previous' ? selectOlderLink : selectNewerLink)
  if (!source) return null
  return (
    // In a browser the column is centred only within a view, which the list doesn't put around it.
    <View>
      <Column>
        <LoadMoreButton
          labelMessage={direction === 'previous' ? messages.chatLoadOlder : messages.chatLoadNewer}
          load={() => dispatch(fetchChatMessages({ source, direction }))}
          style={styles.pageButton}
        />
      </Column>
    </View>
  )
}

// The same elements each time, so that a new message doesn't draw them anew.
const olderPages = <PageButton direction="previous" />
const newerPages = <PageButton direction="next" />

/** What must last although its row scrolls out of view: a form that is being filled in, and the choice of a thumb. */
const hasOwnState = (row: ChatRow) =>
  !!openDialogOf(row) || ('assistantSearchData' in row && !!row.assistantSearchData)

const TOP = 10
/** What appears at the top takes height from the list. One that is hardly higher than its window would never come to rest. */
const LEAST_SCROLLABLE = 200

/** `wasAtTop`: something has appeared there, and the list would be higher without it. */
const isAtTop = ({ scroll, scrollLength, contentLength }: LegendListState, wasAtTop: boolean) =>
  scroll <= TOP || contentLength - scrollLength < LEAST_SCROLLABLE * (wasAtTop ? 2 : 1)

const isOwn = (row: ChatRow) => 'isQueued' in row || !row.isToUser

interface RowProps {
  message: ChatRow
  /** Invites to answer the dialog of the last message. */
  showsHint: boolean
}

/** Each row finds out by itself whether it is the last one. So a new message draws only two rows anew. */
const ListRow = memo(({ message, showsHint }: RowProps) => {
  const isLast = useSelector(state => selectChatRows(state).at(-1) === message)
  const isUnanswered = isLast && isOwn(message)
  // A message that was just sent comes first, and the line below it a moment later.
  const hasSupportLine = useDeferredValue(isUnanswered, 'isQueued' in message ? false : undefined)
  return (
    <Column>
      <ChatRowRenderer
        message={message}
        isMostRecentMessage={isLast}
        showStructuredOptionsHeader={showsHint && isLast && isWaitingForChoice(message)}
      />
      {isUnanswered && <View style={styles.supportLine}>{hasSupportLine && <SupportLine />}</View>}
    </Column>
  )
})

const timesOf = (rows: ChatRow[]) => rows.map(({ sentOn }) => sentOn.getTime())

/**
 * Keeps the newest message in view. The list goes to its end when a message was sent or has arrived, and when a load has
 * dropped the older pages: the message that was being read may have been on one of them. Where newer pages are still to
 * be loaded, it stays where it is.
 */
const useNewestInView = (rows: ChatRow[]) => {
  const list = useRef<LegendListRef>(null)
  const endsWithNewest = !useSelector(selectNewerLink)
  const before = useRef({ rows, endsWithNewest })
  useEffect(() => {
    const old = before.current
    before.current = { rows, endsWithNewest }
    // Where the list follows its end by itself, it does so exactly. Here the new rows aren't measured yet.
    if (old.endsWithNewest && endsWithNewest && list.current?.getState().isFollowingEnd) return
    const [times, oldTimes] = [timesOf(rows), timesOf(old.rows)]
    const hasNew = Math.max(...times) > Math.max(...oldTimes)
    const wasSentHere = 'isQueued' in (rows.at(-1) ?? {})
    if (times[0]! > oldTimes[0]! || (hasNew && (old.endsWithNewest || wasSentHere)))
      void list.current?.scrollToEnd({ animated: false })
    else if (hasNew) list.current?.cancelScroll()
  }, [rows, endsWithNewest])
  // It must not follow the end yet when the last page comes.
  return { ref: list, maintainScrollAtEnd: useDeferredValue(endsWithNewest) }
}

interface Props extends Pick<RowProps, 'showsHint'> {
  canLoadNewer: boolean
  /** Told at first and at each move of the list whether it is at its top. */
  onMove: (isAtTop: boolean) => void
}

export const ChatList = memo(({ showsHint, canLoadNewer, onMove }: Props) => {
  const rows = useSelector(selectChatRows)
  const label = useMessageText(messages.messagesTab)
  const renderRow = useCallback(
    ({ item }: { item: ChatRow }) => <ListRow message={item} showsHint={showsHint} />,
    [showsHint],
  )
  const newestInView = useNewestInView(rows)
  const wasAtTop = useRef(false)
  const tellPosition = () => {
    // The list may still call it when it has already gone.
    const list = newestInView.ref.current
    if (!list) return
    wasAtTop.current = isAtTop(list.getState(), wasAtTop.current)
    onMove(wasAtTop.current)
  }
  const alwaysRender = useMemo(() => ({ keys: rows.filter(hasOwnState).map(chatRowKey) }), [rows])

  return (
    <LegendList
      {...newestInView}
      data={rows}
      keyExtractor={chatRowKey}
      renderItem={renderRow}
      extraData={showsHint}
      alwaysRender={alwaysRender}
      estimatedItemSize={80}
      initialScrollAtEnd
      alignItemsAtEnd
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
      recycleItems={false}
      ListHeaderComponent={olderPages}
      ListFooterComponent={canLoadNewer ? newerPages : null}
    />
  )
})
