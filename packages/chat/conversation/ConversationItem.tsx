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
 * A message of the conversation. Only the last message can be answered, unless the assistant has sent it in several parts: then
 * it can be answered wherever it is.
 */
export const ConversationItem = ({ message, isMostRecentMessage }: Props) => {
  const { saveDialog } = useChatContext()
  const { assistantDialogData: dialog, content } = message
  const hasSeveralParts = isAssistantMultiMessage(message)

  if (dialog && (hasSeveralParts || isMostRecentMessage))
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
