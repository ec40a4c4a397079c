import type { ChatMessageResult } from '@zelto/wire/assistant'
import { chatOf } from '../chat/chat'
import { toServerMessage } from '../chat/toServerMessage'
import type { Locale } from '../content/Locale'
import type { Person } from '../people'
import type { SearchEntry } from './SearchEntry'

/** The messages between a patient and the care team. */
export const chatEntries = (person: Person, { site }: Locale): SearchEntry[] => {
  const { conversation } = chatOf(person)
  return conversation.messages.map(message => {
    const written = toServerMessage(person, conversation, site, message)
    const chatMessage: ChatMessageResult = {
      id: String(written.id),
      zeltoId: person.zeltoId,
      content: written.content,
      sentOnDateUtc: new Date(message.sentAt).toISOString(),
      isToUser: written.is_to_user,
      coach: {
        id: written.coach_fullname,
        fullName: written.coach_fullname,
        photoUrl: written.coach_photo_url ?? null,
      },
    }
    return { texts: [written.content], result: { type: 'chat-message', chatMessage } }
  })
}
