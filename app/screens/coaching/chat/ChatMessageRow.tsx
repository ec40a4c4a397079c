import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { memo, type Ref } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { ChatbotAvatar } from '../../../components/chat/ChatbotAvatar'
import {
  getChatBubbleStyle,
  getMessageItemStyle,
  getMessageRowStyle,
  type MessageSource,
} from '../../../components/chat/chatStyles'
import { type ChatMessage } from '../../../store/chatMessages'
import { useDispatch } from '../../../store/hooks'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'
import { AssistantResults } from './AssistantResults'
import { CoachAvatar } from './CoachAvatar'
import { hasErrorActions, showErrorActions } from './errorActions'
import { MessageFooter } from './MessageFooter'
import { MessageImage } from './MessageImage'
import { MessageText } from './MessageText'

const styles = StyleSheet.create({
  row: { cursor: 'auto' },
  fullWidth: { width: '100%' },
})

const sourceOf = (message: ChatRow): MessageSource => {
  if (isUnsent(message) || !message.isToUser) return 'User'
  return message.isFromChatbot ? 'Chatbot' : 'Coach'
}

/** The picture of the coach or the assistant who has written the message. The person's own messages have none. */
const WriterAvatar = ({ message }: { message: ChatRow }) => {
  if (isUnsent(message) || !message.isToUser) return null
  if (message.isFromChatbot) return <ChatbotAvatar />
  return <CoachAvatar photoURL={message.coachPhotoURL} name={message.coachFullname} />
}

/**
 * Whether the message is a search of the assistant, which shows a spinner (`isLoading`) and then its results. A search without
 * results shows its text.
 */
const isAssistantSearch = (message: ChatRow): message is ChatMessage =>
  !isUnsent(message) && (!!message.isLoading || !!message.assistantSearchData?.searchResults.length)

interface Props {
  message: ChatRow
  ref?: Ref<View>
}

/**
 * A message of the chat, with the avatar of its writer, its photos and its time. If it couldn't be sent, a long press opens a
 * dialog to send it again or to delete it.
 */
export const ChatMessageRow = memo(({ message, ref }: Props) => {
  const dispatch = useDispatch()
  const ownMessageLabel = useMessageText(messages.chatOwnMessage)
  const { content, pictureURLs = [] } = message
  const source = sourceOf(message)
  const isSending = isUnsent(message) && message.state === 'sending'
  const intent = isSending ? 'Sending' : undefined
  const isSearch = isAssistantSearch(message)
  const canAct = hasErrorActions(message)
  return (
    <Pressable
      ref={ref}
      testID="chat-message"
      // In browsers, screen readers say by this label that the message is the person's own. Others have an avatar with a name.
      {...(source === 'User' && { role: 'group', 'aria-label': ownMessageLabel })}
      // An accessible row would be a single button. Screen readers couldn't reach the links and buttons in it.
      accessible={false}
      tabIndex={-1}
      onLongPress={canAct ? () => dispatch(showErrorActions(message)) : undefined}
      style={[getMessageRowStyle(source), styles.row]}
    >
      <WriterAvatar message={message} />
      <View style={[getMessageItemStyle(source), (isSearch || !!pictureURLs.length) && styles.fullWidth]}>
        {pictureURLs.map(url => (
          <MessageImage key={url} url={url} isSendingImage={isSending} />
        ))}
        {(isSearch || !!content) && (
          <View
            testID="chat-bubble"
            aria-busy={isSending}
            style={[getChatBubbleStyle(source, intent), isSearch && styles.fullWidth]}
          >
            {isSearch ? (
              <AssistantResults data={message.assistantSearchData} />
            ) : (
              // Selecting a text takes a long press as well, so it isn't possible if that opens the dialog.
              <MessageText source={source} intent={intent} text={content} selectable={!canAct} />
            )}
          </View>
        )}
        <MessageFooter message={message} source={source} />
      </View>
    </Pressable>
  )
})
