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

/** Returns what screen readers say for a message: the titles of the assistant's search results, its text, or "Photo". */
const announcementOf = ({ content, assistantSearchData }: ChatMessage) => {
  const results = assistantSearchData?.searchResults ?? []
  const text = results.length
    ? [intlFormatMessage(messages.inChatAssistantHeader), ...results.map(({ title }) => title)].join('\n')
    : content || intlFormatMessage(messages.chatPhoto)
  return intlFormatMessage(messages.chatNewMessage, { text })
}

/**
 * Has screen readers announce each message of the care team that arrives from now on. Mount it once the newest messages are
 * loaded: it takes those for known, and announces all later ones.
 */
export const NewMessageAnnouncement = () => {
  // The newest message comes first. `isLoading` marks the row of an assistant that is still searching.
  const received = useSelector(selectChatMessages).filter(({ isToUser, isLoading }) => isToUser && !isLoading)
  const newestTime = received[0]?.sentOn.getTime() ?? 0

  /** The last announcement, and the time of the newest message in it. */
  const [last, setLast] = useState({ newestTime, text: '' })
  if (newestTime > last.newestTime) {
    const newMessages = received.filter(({ sentOn }) => sentOn.getTime() > last.newestTime).reverse()
    setLast({ newestTime, text: newMessages.map(announcementOf).join('\n') })
  }
  // Screen readers only announce a text that changes. With another key, the text of a second "Thank you" counts as new, too.
  return last.text ? <Announcement key={last.newestTime} text={last.text} /> : null
}
