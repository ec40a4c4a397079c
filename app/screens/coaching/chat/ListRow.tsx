import { Space } from '@zelto/theme/space'
import { memo, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from '../../../store/hooks'
import { selectChatRows } from '../../../store/slices/chat'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'
import { ChatColumn } from './ChatColumn'
import { ChatRowRenderer } from './ChatRowRenderer'
import { isWaitingForChoice } from './dialogs'
import { SupportLine } from './SupportLine'

const styles = StyleSheet.create({
  // As high as one line of text, so that the row doesn't grow when `DeferredSupportLine` appears. The margin separates the link
  // from the button below a message that couldn't be sent.
  supportLine: { minHeight: 18, marginTop: Space[6] },
})

/**
 * Renders the line with low priority, after the row itself, so that a message shows sooner after a press on "Send". Not for the
 * row that takes its place once the message has arrived: there, the line would disappear for a moment.
 */
const DeferredSupportLine = () => useDeferredValue(true, false) && <SupportLine />

interface Props {
  message: ChatRow
  /** Whether the last message of the chat shows a hint to choose one of its options, if it has any. */
  showsHint: boolean
}

/**
 * A row of the chat's list. If the last message is from the person, a link to support follows while they wait for an answer.
 *
 * Each row asks the store whether it is the last one. As a prop, that would render all rows again for each new message, and not
 * only two.
 */
export const ListRow = memo(({ message, showsHint }: Props) => {
  const isLast = useSelector(state => selectChatRows(state).at(-1) === message)
  const isUnanswered = isLast && (isUnsent(message) || !message.isToUser)
  return (
    <ChatColumn>
      <ChatRowRenderer
        message={message}
        isMostRecentMessage={isLast}
        showStructuredOptionsHeader={showsHint && isLast && isWaitingForChoice(message)}
      />
      {isUnanswered && (
        <View style={styles.supportLine}>
          {isUnsent(message) ? <DeferredSupportLine /> : <SupportLine />}
        </View>
      )}
    </ChatColumn>
  )
})
