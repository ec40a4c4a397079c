/*
 * Puts up to three things in one row: the assistant's name, the time or error, and the button for
 * what can be done after an error. `source` decides on the name and the side, while `errorOf` and
 * `hasErrorActions` read the state of the message itself. For example, a message of the person
 * that failed today shows no time, but the error and the button, at the right.
 */
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { type MessageSource } from '../../../components/chat/chatStyles'
import { type ChatRow } from '../../../store/unsentMessages'
import { errorOf, hasErrorActions } from './errorActions'
import { ErrorActionsButton } from './ErrorActionsButton'
import { MessageTimestamp } from './MessageTimestamp'

/**
 * A long error and the button may not fit side by side. The row then wraps and grows beyond its
 * minimum height.
 */
const styles = StyleSheet.create({
  line: {
    minHeight: Sizes.CHAT_MSG_DATE_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Space[2],
    marginHorizontal: Sizes.CHAT_MSG_DATE_MARGIN_X,
  },
  rightAligned: { justifyContent: 'flex-end' },
  assistantName: {
    ...FontWeight.semibold,
    fontSize: Sizes.CHAT_MSG_DATE_TEXT_SIZE,
    color: Colors.carbonGray700,
  },
})

/** The line below a message: its time, or why it wasn't sent and what the person can do about that. */
export const MessageFooter = ({ message, source }: { message: ChatRow; source: MessageSource }) => {
  const isOwn = source === 'User'
  return (
    <View style={[styles.line, isOwn && styles.rightAligned]}>
      {source === 'Chatbot' && <AppText message={messages.chatAssistantName} style={styles.assistantName} />}
      <MessageTimestamp sentOn={message.sentOn} isToUser={!isOwn} error={errorOf(message)} />
      {hasErrorActions(message) && <ErrorActionsButton message={message} />}
    </View>
  )
}
