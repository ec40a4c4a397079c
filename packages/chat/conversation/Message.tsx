import { ChatItem } from './ChatItem'
import { type ConversationMessage } from './ConversationMessage'

/** A message that consists of text. */
export const Message = ({ item: { type, author, sentOn, content } }: { item: ConversationMessage }) => (
  <ChatItem type={type} author={author} footer={<ChatItem.Timestamp sentOn={sentOn} />}>
    <ChatItem.Text text={content.text} type={type} />
  </ChatItem>
)
