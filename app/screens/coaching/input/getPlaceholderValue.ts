import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AccountType } from '@zelto/wire/session'
import { type UserCareTeam } from '../../../store/slices/userCareTeam'

/** Returns the placeholder of the message box, with the first name of the coach who will answer. A covering coach comes first. */
export const getPlaceholderValue = (
  permanentCoach: UserCareTeam['coveringCoach'] | undefined,
  coveringCoach: UserCareTeam['coveringCoach'] | undefined,
  accountType?: AccountType | null,
) => {
  if (accountType === 'applicant') return intlFormatMessage(messages.messageApplicantPlaceholder)
  const [name] = (coveringCoach?.fullname || permanentCoach?.fullname || '').split(' ', 1)
  return name
    ? intlFormatMessage(messages.messageCoachPlaceholder, { name })
    : intlFormatMessage(messages.messageAnyCoachPlaceholder)
}
