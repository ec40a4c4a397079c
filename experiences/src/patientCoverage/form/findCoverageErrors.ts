import { messages } from '@zelto/translations/messages'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { coverageInputMessages } from './coverageInputMessages'
import { type CoverageValues } from './coverageValues'

const { required, completeDate } = coverageInputMessages.errors

const DATE = 'MM/dd/yyyy'

const dateProblem = (text: string) => {
  if (!text) return required
  if (text.length < DATE.length) return completeDate
  return isTodayOrEarlier(text, DATE) ? undefined : messages.invalidDate
}

const requiredText = (text: string) => (text.trim() ? undefined : intlFormatMessage(required))

/** The texts for what keeps the values from being saved, by field. */
export const findCoverageErrors = (values: CoverageValues) => {
  const problem = dateProblem(values.birthDateString)
  return {
    firstName: requiredText(values.firstName),
    lastName: requiredText(values.lastName),
    genderString: requiredText(values.genderString),
    birthDateString: problem && intlFormatMessage(problem),
    subscriberId: { value: requiredText(values.subscriberId.value) },
  }
}
