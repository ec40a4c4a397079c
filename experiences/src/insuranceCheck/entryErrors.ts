import { messages } from '@zelto/translations/messages'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { requiredError } from '../insurance/requiredError'
import { type CoverageValues, type EntryValues } from './entryValues'

// The texts below the fields of the two forms. Undefined stands for a field without an error.

export const coverageErrors = ({ plan, subscriberId }: CoverageValues) => ({
  plan: requiredError(plan),
  subscriberId: requiredError(subscriberId),
})

export const consentErrors = ({ aobAccepted }: CoverageValues) => ({
  aobAccepted: requiredError(aobAccepted),
})

/** The field for the date gives a complete date as "1966-08-30", and an incomplete one as it was typed, such as "08/3". */
const birthDateError = (dateOfBirth: string | undefined) => {
  if (!dateOfBirth) return requiredError(dateOfBirth)
  const isValid = isTodayOrEarlier(dateOfBirth, 'yyyy-MM-dd')
  return isValid ? undefined : intlFormatMessage(messages.invalidDate)
}

/** The errors of the second form, which asks for the insurance and the person. */
export const entryErrors = (values: EntryValues) => ({
  ...coverageErrors(values),
  firstName: requiredError(values.firstName),
  lastName: requiredError(values.lastName),
  gender: requiredError(values.gender),
  dateOfBirth: birthDateError(values.dateOfBirth),
})
