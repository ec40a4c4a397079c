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
 * A message of the conversation, shown in the first of these ways that fits:
 *
 * | message                                                    | is shown as                     |
 * | ---------------------------------------------------------- | ------------------------------- |
 * | with a dialog, if it's the last one or has several parts   | text, with the dialog to answer |
 * | with pictures                                              | pictures only, without its text |
 * | any other, also one whose dialog can't be answered anymore | text                            |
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
