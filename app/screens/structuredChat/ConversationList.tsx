import { LegendList, type LegendListRef } from '@legendapp/list/react-native'
import { dragBehavior } from '@zelto/platform/keyboard'
import { useRowsInPlace } from '@zelto/platform/rowsInPlace'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { useSelector } from '../../store/hooks'
import {
  selectConversations,
  selectStructuredChatIsLoadingIncomingChats,
} from '../../store/slices/structuredChat'
import { type Choice } from './cards/StructuredChatRowContext'
import { ConversationHeading } from './ConversationHeading'
import { type Choices, type ConversationRow, conversationRows } from './conversationRows'
import { LoadEarlierConversations } from './LoadEarlierConversations'
import { selectNewestActivity } from './newestActivity'
import { NoConversations } from './NoConversations'
import { StructuredChatRowWrapper } from './StructuredChatRowWrapper'
import { type CardInputs } from './useCardInputs'

/** In browsers, the list clips each row. So this much of the space between two rows belongs to the upper one, for its shadow. */
const SHADOW_ROOM = 8

const styles = StyleSheet.create({
  row: { marginTop: -SHADOW_ROOM, paddingBottom: SHADOW_ROOM },
  list: { flex: 1, backgroundColor: Theme.backgroundColor },
  rows: { paddingBottom: Space[6] },
  empty: { flexGrow: 1 },
})

// The list only renders the rows in view, and the Tab key skips all others. So the newest quick replies, and the card above them,
// are always rendered.
const LAST_ROWS = { bottom: 2 }

const rowKey = ({ key }: ConversationRow) => key

interface Props {
  inputs: CardInputs
  onInput: (activityId: string, inputId: string, text: string) => void
}

/**
 * The conversations with the bot, the newest at the bottom. The list forgets what the person has chosen in them when it is
 * unmounted, as after an answer that couldn't be sent. The person can then choose again.
 */
export const ConversationList = ({ inputs, onInput }: Props) => {
  const conversations = useSelector(selectConversations)
  const newestActivity = useSelector(selectNewestActivity)
  const isBotTyping = useSelector(selectStructuredChatIsLoadingIncomingChats)

  const [choices, setChoices] = useState<Choices>({})
  const choose = useCallback(
    (activityId: string, choice: Choice) => setChoices(previous => ({ ...previous, [activityId]: choice })),
    [],
  )
  const rows = useMemo(() => conversationRows(conversations, choices), [conversations, choices])

  const list = useRef<LegendListRef>(null)
  const rowsInPlace = useRowsInPlace(list, rows, rowKey)
  // The person may have been reading an earlier conversation when they started a new one.
  const newestConversationId = conversations[0]?.user_flow.user_flow_id
  useEffect(() => void list.current?.scrollToEnd({ animated: false }), [newestConversationId])

  // While the bot is typing a text, the text is already in the list, but its row shows typing dots.
  const incomingActivity = isBotTyping ? newestActivity : undefined
  const renderItem = ({ item: row }: { item: ConversationRow }) => (
    <ContentColumn fills={false} style={styles.row}>
      {row.kind === 'heading' ? (
        <ConversationHeading conversation={row.conversation} />
      ) : (
        <StructuredChatRowWrapper
          message={row.activity}
          isIncoming={row.activity === incomingActivity}
          choice={row.choice}
          onChoose={choose}
          inputs={inputs[row.activity.id]}
          onInput={onInput}
        />
      )}
    </ContentColumn>
  )

  if (!rows.length)
    return (
      <ScrollView style={styles.list} contentContainerStyle={styles.empty}>
        <LoadEarlierConversations />
        <NoConversations />
      </ScrollView>
    )
  return (
    <LegendList
      {...dragBehavior()}
      ref={list}
      // Lets people scroll the list by keyboard.
      tabIndex={0}
      {...rowsInPlace}
      // Renders the rows again if something else has changed that `renderItem` uses, such as the inputs.
      extraData={renderItem}
      keyExtractor={rowKey}
      renderItem={renderItem}
      estimatedItemSize={70}
      recycleItems={false}
      alwaysRender={LAST_ROWS}
      alignItemsAtEnd
      initialScrollAtEnd
      maintainScrollAtEnd
      ListHeaderComponent={<LoadEarlierConversations />}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  )
}
