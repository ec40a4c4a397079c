import { type ServerChatMessage } from '@zelto/wire/chat'

/** A message of the coach as the back end sends it, with these fields in place of the usual ones. */
export const serverChatMessage = (fields: Partial<ServerChatMessage>): ServerChatMessage => ({
  id: 1,
  content: '',
  sent_on: new Date().toISOString(),
  user_id: '1',
  user_fullname: 'Rosa',
  user_avatar_letters: 'R',
  coach_fullname: 'Lee',
  state: 'read',
  is_to_user: true,
  is_from_chatbot: false,
  ...fields,
})
