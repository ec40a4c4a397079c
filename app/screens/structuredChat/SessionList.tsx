/*
 * Turns the conversations in the store and the choices made on screen into one flat list of rows,
 * each a heading or an activity. Choices are kept here and flow back into the rows, while typed
 * texts belong to the parent and come in as `inputs`. The list opens at its end, and returns there
 * whenever another session becomes the latest. Without any rows, a scroll view with a hint takes
 * its place.
 */
import { LegendList, type LegendListRef } from '@legendapp/list/react-native'
import { dragBehavior } from '@zelto/platform/keyboard'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { CHAT_SVGS } from '@zelto/theme/iconMaps'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { fetchMoreConversations } from '../../actions/structuredChat/fetchStructuredChatConversations'
import { LoadMoreButton } from '../../components/buttons/LoadMoreButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectHasUsedStructuredChat } from '../../store/slices/appPreferences'
import {
  selectConversations,
  selectStructuredChatIsLoadingIncomingChats,
} from '../../store/slices/structuredChat'
import { type Choice } from './cards/StructuredChatRowContext'
import { SessionHeading } from './SessionHeading'
import { type Choices, type SessionRow, sessionRows } from './sessionRows'
import { StructuredChatRowWrapper } from './StructuredChatRowWrapper'

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: Colors.white },
  content: { paddingBottom: Space[6] },
  more: { marginTop: Space[5] },
  emptyList: { flexGrow: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Space[3], padding: Space[6] },
  drawing: { opacity: 0.5 },
})

const LATEST_ROWS = { bottom: 2 }

/**
 * Fills the height left in the scroll view, whose content grows for this purpose, and centres the
 * hint in it.
 */
const NoSessions = () => (
  <View style={styles.empty}>
    <View style={styles.drawing}>
      <CHAT_SVGS.CommentQuestion width={120} height={120} />
    </View>
    <AppText bold color="black" alignment="center" message={messages.structuredChatEmpty} />
    <AppText size={4} color="carbonGray700" alignment="center" message={messages.structuredChatEmptyHint} />
  </View>
)

/**
 * Also shown when there are no rows, as earlier sessions may still be there to load.
 */
const MoreSessions = () => {
  const dispatch = useDispatch()
  return (
    // In a browser the column is centred only within a view, which the list doesn't put around it.
    <View>
      <ContentColumn fills={false} style={styles.more}>
        <LoadMoreButton
          labelMessage={messages.structuredChatLoadMore}
          load={() => dispatch(fetchMoreConversations())}
        />
      </ContentColumn>
    </View>
  )
}

/** What was typed into the cards: by the id of the activity, then by that of the input. */
export type TypedInputs = Partial<Record<string, Record<string, string>>>

interface Props {
  /**
   * Held by the parent, so typed texts can outlast this list, unlike the choices.
   */
  inputs: TypedInputs
  onInput: (activityId: string, inputId: string, text: string) => void
}

/** The sessions with the bot, the latest at the bottom. What was chosen in them lasts as long as the list. */
export const SessionList = ({ inputs, onInput }: Props) => {
  const conversations = useSelector(selectConversations)
  const hasUsedStructuredChat = useSelector(selectHasUsedStructuredChat)
  const isLoadingIncomingChats = useSelector(selectStructuredChatIsLoadingIncomingChats)
  const [choices, setChoices] = useState<Choices>({})
  // Builds on the previous state, so it needs no dependencies and stays the same function across
  // renders. A second choice for an activity replaces the first.
  const choose = useCallback(
    (activityId: string, choice: Choice) => setChoices(all => ({ ...all, [activityId]: choice })),
    [],
  )
  // Typing changes only `inputs`, so the rows aren't built again for each letter.
  const rows = useMemo(() => sessionRows(conversations, choices), [conversations, choices])
  const list = useRef<LegendListRef>(null)
  // The store has the latest conversation first, although the list shows it last. This is
  // undefined while there are none.
  const latestSession = conversations[0]?.user_flow.user_flow_id
  // A person may have been reading earlier sessions before starting this one.
  useEffect(() => void list.current?.scrollToEnd({ animated: false }), [latestSession])
  // Activities are also stored newest first. The rows must contain this same object, since it is
  // compared by identity to find the one that is arriving.
  const newest = conversations[0]?.activities.activities[0]
  // A new function on each render, and passed as `extraData` too. That is what makes the list
  // update its rows when only `inputs` or the loading state has changed. A row without an activity
  // is a heading.
  const renderItem = ({ item: { session, activity, choice } }: { item: SessionRow }) => (
    <ContentColumn fills={false}>
      {activity ? (
        <StructuredChatRowWrapper
          message={activity}
          isIncoming={isLoadingIncomingChats && activity === newest}
          choice={choice}
          onChoose={choose}
          inputs={inputs[activity.id]}
          onInput={onInput}
        />
      ) : (
        <SessionHeading session={session} />
      )}
    </ContentColumn>
  )
  const moreButton = hasUsedStructuredChat ? <MoreSessions /> : null
  // Comes after all hooks, so their order is the same with and without rows.
  if (!rows.length)
    return (
      <ScrollView style={styles.list} contentContainerStyle={styles.emptyList}>
        {moreButton}
        <NoSessions />
      </ScrollView>
    )
  // Rows aren't recycled, so what a row keeps in its own state, such as whether it still shows
  // typing dots, can't turn up in another. `maintainVisibleContentPosition` holds the visible rows
  // in place when earlier sessions are added above them.
  return (
    <LegendList
      {...dragBehavior()}
      ref={list}
      // The keyboard can scroll it.
      tabIndex={0}
      data={rows}
      extraData={renderItem}
      keyExtractor={({ key }) => key}
      renderItem={renderItem}
      estimatedItemSize={70}
      recycleItems={false}
      // The latest answers to choose from, and the card above them: the Tab key would go past them otherwise.
      alwaysRender={LATEST_ROWS}
      alignItemsAtEnd
      initialScrollAtEnd
      maintainScrollAtEnd
      maintainVisibleContentPosition={{ data: true }}
      ListHeaderComponent={moreButton}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
}
