import { useAnnounced } from '@zelto/platform/announcements'
import { unseen } from '@zelto/platform/announcements/unseen'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useState } from 'react'
import { Text } from 'react-native'
import { type ChatMessage } from '../../../store/chatMessages'
import { useSelector } from '../../../store/hooks'
import { selectNewestToUser } from '../../../store/slices/chat'

// Each message gets a text of its own, so that one with the same words is said again. Browsers say a text that has only
// just appeared if it is an alert.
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

/** Has screen readers say each message that arrives while it is active. */
export const NewMessageAnnouncement = ({ isActive }: { isActive: boolean }) => {
  const newest = useSelector(selectNewestToUser)
  const [known, setKnown] = useState({ id: newest?.id, isActive, text: '' })
  if (newest?.id !== known.id)
    // What was loaded as it became active isn't new.
    setKnown({ id: newest?.id, isActive, text: newest && known.isActive ? announcementOf(newest) : '' })
  else if (isActive !== known.isActive) setKnown({ ...known, isActive })
  return known.text ? <Announcement key={known.id} text={known.text} /> : null
}
