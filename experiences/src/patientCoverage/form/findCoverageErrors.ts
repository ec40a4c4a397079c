/*
 * Turns the form's values into error texts nested like the values themselves, which
 * `CoverageInput` hands to its form as `validate`. Required texts must not be blank, and the birth
 * date goes through stricter checks of its own.
 */
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { coverageInputMessages } from './coverageInputMessages'
import { type CoverageValues } from './coverageValues'

const { required, completeDate } = coverageInputMessages.errors

/**
 * Its length is also that of a complete date: "01/02/20" has 8 of 10 characters and is reported as
 * incomplete.
 */
const DATE_FORMAT = 'MM/dd/yyyy'

const findDateError = (text: string) => {
  if (!text) return required
  if (text.length < DATE_FORMAT.length) return completeDate
  // "02/31/1990" is long enough but no real day, so it fails here, as a future date does.
  return isTodayOrEarlier(text, DATE_FORMAT) ? undefined : messages.invalidDate
}

const findTextError = (text: string) => (text.trim() ? undefined : required)

const formatError = (error: MessageDescriptor | undefined) => error && intlFormatMessage(error)

/**
 * Returns the error text of each field that can't be saved. Valid fields are undefined. The plan, the group and the insurer are
 * optional.
 */
export const findCoverageErrors = (values: CoverageValues) => ({
  firstName: formatError(findTextError(values.firstName)),
  lastName: formatError(findTextError(values.lastName)),
  genderString: formatError(findTextError(values.genderString)),
  birthDateString: formatError(findDateError(values.birthDateString)),
  subscriberId: { value: formatError(findTextError(values.subscriberId.value)) },
})
