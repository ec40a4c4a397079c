import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AccountType } from '@zelto/wire/session'
import { type UserCareTeam } from '../../../store/slices/userCareTeam'

/** What stands in the empty box: it names who will answer. */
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
