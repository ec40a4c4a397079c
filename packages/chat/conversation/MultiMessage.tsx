import { Box } from '@zelto/ui-kit/core/layout'
import { ChatItem } from './ChatItem'
import { type ConversationMessage, oneMessageToMany } from './ConversationMessage'
import { IncomingChatPlaceholder } from './IncomingChatPlaceholder'
import { Message } from './Message'
import { useSyncMessages } from './useSyncMessages'

interface Props {
  item: ConversationMessage
  isMostRecentMessage: boolean
}

/** A message that the assistant has sent in several parts, each in a bubble of its own. New ones appear one after the other. */
export const MultiMessage = ({ item, isMostRecentMessage }: Props) => {
  const { shownParts, isTyping } = useSyncMessages(oneMessageToMany(item), isMostRecentMessage)
  return (
    <Box aria-live="polite" testID="multiMessage-contain">
      {shownParts.map((part, index) => (
        <Message key={index} item={part} />
      ))}
      {isTyping && (
        <ChatItem type={item.type} author={item.author}>
          <IncomingChatPlaceholder />
        </ChatItem>
      )}
    </Box>
  )
}
