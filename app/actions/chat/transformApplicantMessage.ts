import { formatDate } from '@zelto/utils/dates'
import { parseTime } from '@zelto/utils/parseTime'
import { type ApplicantMessage, type ServerChatMessage } from '@zelto/wire/chat'

/**
 * Converts a message of an applicant's chat to the format of the patients' chat, so that the app can show both in the same way.
 */
export const transformApplicantMessage = ({ message }: { message: ApplicantMessage }): ServerChatMessage => {
  const { operator, user, toUser, content, sentOnTime } = message
  const knownNames = [user?.firstName, user?.lastName].filter(name => !!name) as string[]
  const names = knownNames.length ? knownNames : ['Zelto', 'Applicant']
  /** "read" or "unread" by the recipient: the advisor, or the applicant if `toUser` is true. */
  const state = (message.state ?? 'read').toLowerCase()
  return {
    id: Number(message.messageId),
    coach_fullname: operator?.firstName || 'Enrollment Advisor',
    coach_photo_url: operator?.photoUrl,
    content,
    dt_formatted: formatDate(parseTime(sentOnTime), 'dd MMM, yyyy'),
    error_label: '',
    is_from_chatbot: false,
    is_to_user: toUser,
    is_urgent: false,
    is_visible_to_user: true,
    state,
    sent_on: sentOnTime,
    unread_by_coach: !toUser && state !== 'read',
    user_id: message.zeltoId,
    user_fullname: names.join(' '),
    user_profile_pic_url: null,
    user_avatar_letters: names.map(name => name[0]!.toUpperCase()).join(''),
    msg_type: 'txt',
    pictures: [],
    source: 'applicant',
  }
}
