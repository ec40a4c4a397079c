import type { ServerChatMessage } from '@zelto/wire/chat'
import { careTeamOf } from '../carePlan/careTeam'
import { namesOf, type Person } from '../people'
import type { Conversation, Message } from './Conversation'
import { formatTime } from './formatTime'

/** Converts a message to its form in the API. `site` is the address of this website. */
export const toServerMessage = (
  person: Person,
  conversation: Conversation,
  site: string,
  message: Message,
): ServerChatMessage => {
  const { id, sentAt, from, content, pictures, assistantData } = message
  const { permanent_coach, covering_coach } = careTeamOf(person, site)
  const coach = message.isFromPermanentCoach ? permanent_coach : (covering_coach ?? permanent_coach)
  const names = namesOf(person)
  return {
    id,
    sent_on: formatTime(sentAt, id),
    content,
    pictures,
    user_id: String(person.userId),
    user_fullname: names.join(' '),
    user_photo_url: person.profile?.photoUrl ? site + person.profile.photoUrl : null,
    user_avatar_letters: names.map(name => name[0]).join(''),
    coach_fullname: coach?.fullname ?? 'Zelto',
    coach_photo_url: coach?.photo_url ?? null,
    state: conversation.isUnread(message) ? 'unread' : 'read',
    is_to_user: from !== 'person',
    is_from_chatbot: from === 'assistant',
    error_label: '',
    assistant_response_data: assistantData ?? null,
  }
}
