import { DecoratedChatItem } from '../dialog/DecoratedChatItem'
import { DialogProvider } from '../dialog/DialogProvider'
import { useChatContext } from './ChatProvider'
import { type ConversationMessage, isAssistantMultiMessage } from './ConversationMessage'
import { Message } from './Message'
import { MessageImage } from './MessageImage'
import { MultiMessage } from './MultiMessage'

interface Props {
  message: ConversationMessage
  isMostRecentMessage: boolean
}

/**
 * A message of the conversation. If it has a dialog, the person can answer it, provided that it's the last message or that the
 * assistant has sent it in several parts. It's then shown as text, even if it has pictures, because the text has the question.
 * (`MessageImage` shows only pictures.)
 */
export const ConversationItem = ({ message, isMostRecentMessage }: Props) => {
  const { saveDialog } = useChatContext()
  const { assistantDialogData: dialog, content } = message
  const hasSeveralParts = isAssistantMultiMessage(message)

  const canBeAnswered = hasSeveralParts || isMostRecentMessage
  if (dialog && canBeAnswered)
    return (
      <DialogProvider dialog={dialog} saveDialog={saveDialog}>
        <DecoratedChatItem isMostRecentMessage={isMostRecentMessage}>
          {hasSeveralParts ? (
            <MultiMessage item={message} isMostRecentMessage={isMostRecentMessage} />
          ) : (
            <Message item={message} />
          )}
        </DecoratedChatItem>
      </DialogProvider>
    )
  return content.pictures.length ? <MessageImage item={message} /> : <Message item={message} />
}
