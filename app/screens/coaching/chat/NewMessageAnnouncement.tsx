import { useAnnounced } from '@zelto/platform/announcements'
import { unseen } from '@zelto/platform/announcements/unseen'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useState } from 'react'
import { Text } from 'react-native'
import { type ChatMessage } from '../../../store/chatMessages'
import { useSelector } from '../../../store/hooks'
import { selectNewestToUser } from '../../../store/slices/chat'

const Announcement = ({ text }: { text: string }) => (
  <Text {...useAnnounced(text)} style={unseen}>
    {text}
  </Text>
)

const announcementOf = ({ content, assistantSearchData }: ChatMessage) => {
  const found = assistantSearchData?.searchResults ?? []
  const text = found.length
    ? [intlFormatMessage(messages.inChatAssistantHeader), ...found.map(({ title }) => title)].join('\n')
    : content || intlFormatMessage(messages.chatPhoto)
  return intlFormatMessage(messages.chatNewMessage, { text })
}

/** Has screen readers say each message of the care team that arrives from now on. */
export const NewMessageAnnouncement = () => {
  const newest = useSelector(selectNewestToUser)
  const [last, setLast] = useState({ id: newest?.id, text: '' })
  if (newest?.id !== last.id) setLast({ id: newest?.id, text: newest ? announcementOf(newest) : '' })
  // With a key of its own for each message, one with the same words as the last one is said, too.
  return last.text ? <Announcement key={last.id} text={last.text} /> : null
}
