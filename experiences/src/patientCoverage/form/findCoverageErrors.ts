import { messages } from '@zelto/translations/messages'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { coverageInputMessages } from './coverageInputMessages'
import { type CoverageValues } from './coverageValues'

const { required, completeDate } = coverageInputMessages.errors

const DATE_FORMAT = 'MM/dd/yyyy'

const findDateError = (text: string) => {
  if (!text) return required
  if (text.length < DATE_FORMAT.length) return completeDate
  return isTodayOrEarlier(text, DATE_FORMAT) ? undefined : messages.invalidDate
}

const findTextError = (text: string) => (text.trim() ? undefined : intlFormatMessage(required))

/** Returns the error text of each field that can't be saved. Valid fields are undefined. The plan, the group and the insurer are optional. */
export const findCoverageErrors = (values: CoverageValues) => {
  const dateError = findDateError(values.birthDateString)
  return {
    firstName: findTextError(values.firstName),
    lastName: findTextError(values.lastName),
    genderString: findTextError(values.genderString),
    birthDateString: dateError && intlFormatMessage(dateError),
    subscriberId: { value: findTextError(values.subscriberId.value) },
  }
}
