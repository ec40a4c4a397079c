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
  // There is room for the line before it comes, far enough from the button of a message that wasn't sent.
  supportLine: { minHeight: 18, marginTop: Space[6] },
})

/** React draws this without the line at first, and with it once it has time: a message that was just written comes first. */
const LaterSupportLine = () => useDeferredValue(true, false) && <SupportLine />

interface Props {
  message: ChatRow
  /** Invites to answer the dialog of the last message. */
  showsHint: boolean
}

/**
 * A message, and below the last one of the chat a line that leads to support, while it waits for an answer. Each row finds
 * out by itself whether it is the last one, so a new message draws only two rows anew.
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
        <View style={styles.supportLine}>{isUnsent(message) ? <LaterSupportLine /> : <SupportLine />}</View>
      )}
    </ChatColumn>
  )
})
