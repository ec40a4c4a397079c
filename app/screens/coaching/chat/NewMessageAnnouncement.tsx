import { useAnnounced } from '@zelto/platform/announcements'
import { visuallyHidden } from '@zelto/platform/announcements/visuallyHidden'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useState } from 'react'
import { Text } from 'react-native'
import { type ChatMessage } from '../../../store/chatMessages'
import { useSelector } from '../../../store/hooks'
import { selectChatMessages } from '../../../store/slices/chat'

const Announcement = ({ text }: { text: string }) => (
  <Text {...useAnnounced(text)} style={visuallyHidden}>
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

/** Has screen readers say each message of the care team that arrives from now on. The chat has to be loaded already. */
export const NewMessageAnnouncement = () => {
  const received = useSelector(selectChatMessages).filter(({ isToUser, isLoading }) => isToUser && !isLoading)
  const newestTime = received[0]?.sentOn.getTime() ?? 0
  const [last, setLast] = useState({ time: newestTime, text: '' })
  if (newestTime > last.time) {
    const arrived = received.filter(({ sentOn }) => sentOn.getTime() > last.time).reverse()
    setLast({ time: newestTime, text: arrived.map(announcementOf).join('\n') })
  }
  // With a key of its own for each time, the same words as the last ones are said, too.
  return last.text ? <Announcement key={last.time} text={last.text} /> : null
}
