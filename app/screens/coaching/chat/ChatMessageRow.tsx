import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontWeight } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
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
import { errorOf, hasErrorActions, showErrorActions } from './errorActions'
import { ErrorActionsButton } from './ErrorActionsButton'
import { MessageImage } from './MessageImage'
import { MessageText } from './MessageText'
import { MessageTimestamp } from './MessageTimestamp'

const styles = StyleSheet.create({
  row: { cursor: 'auto' },
  wide: { width: '100%' },
  timeLine: {
    minHeight: Sizes.CHAT_MSG_DATE_HEIGHT,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: Space[2],
    marginHorizontal: Sizes.CHAT_MSG_DATE_MARGIN_X,
  },
  ownTimeLine: { justifyContent: 'flex-end' },
  assistant: {
    ...FontWeight.semibold,
    fontSize: Sizes.CHAT_MSG_DATE_TEXT_SIZE,
    color: Colors.carbonGray700,
  },
})

const sourceOf = (message: ChatRow): MessageSource => {
  if (isUnsent(message) || !message.isToUser) return 'User'
  return message.isFromChatbot ? 'Chatbot' : 'Coach'
}

/** Beside the person's own messages there is no picture. */
const WriterPicture = ({ message }: { message: ChatRow }) => {
  if (isUnsent(message) || !message.isToUser) return null
  if (message.isFromChatbot) return <ChatbotAvatar />
  return <CoachAvatar photoURL={message.coachPhotoURL} name={message.coachFullname} />
}

/** Whether the assistant has found something, or is still looking. Then this stands in the place of a text. */
const hasAssistantResults = (message: ChatRow): message is ChatMessage =>
  !isUnsent(message) && (!!message.isLoading || !!message.assistantSearchData?.searchResults.length)

interface Props {
  message: ChatRow
  ref?: Ref<View>
}

/** A message with its writer's picture and its time. If it wasn't sent, a long press asks what to do about it. */
export const ChatMessageRow = memo(({ message, ref }: Props) => {
  const dispatch = useDispatch()
  const { content, pictureURLs = [], sentOn } = message
  const source = sourceOf(message)
  const ownLabel = useMessageText(messages.chatOwnMessage)
  const canAct = hasErrorActions(message)
  const isSending = isUnsent(message) && message.state === 'sending'
  const variant = isSending ? 'Sending' : undefined
  const showsResults = hasAssistantResults(message)
  return (
    // The parts of the row are read and pressed one by one, so the row isn't a button itself.
    <Pressable
      ref={ref}
      testID="chat-message"
      // Tells screen readers who has written. Beside the messages of others, the name of a picture does.
      {...(source === 'User' && { role: 'group', 'aria-label': ownLabel })}
      accessible={false}
      tabIndex={-1}
      onLongPress={canAct ? () => dispatch(showErrorActions(message)) : undefined}
      style={[getMessageRowStyle(source), styles.row]}
    >
      <WriterPicture message={message} />
      <View style={[getMessageItemStyle(source), (showsResults || !!pictureURLs.length) && styles.wide]}>
        {pictureURLs.map(url => (
          <MessageImage key={url} url={url} isSendingImage={isSending} />
        ))}
        {(showsResults || !!content) && (
          <View
            testID="chat-bubble"
            aria-busy={isSending}
            style={[getChatBubbleStyle(source, variant), showsResults && styles.wide]}
          >
            {showsResults ? (
              <AssistantResults data={message.assistantSearchData} />
            ) : (
              <MessageText source={source} variant={variant} text={content} selectable={!canAct} />
            )}
          </View>
        )}
        <View style={[styles.timeLine, source === 'User' && styles.ownTimeLine]}>
          {source === 'Chatbot' && <AppText message={messages.chatAssistantName} style={styles.assistant} />}
          <MessageTimestamp sentOn={sentOn} isToUser={source !== 'User'} error={errorOf(message)} />
          {canAct && <ErrorActionsButton message={message} />}
        </View>
      </View>
    </Pressable>
  )
})
