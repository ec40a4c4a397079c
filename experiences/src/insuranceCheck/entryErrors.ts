import { messages } from '@zelto/translations/messages'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { requiredError } from '../insurance/requiredError'
import { type CoverageValues, type EntryValues } from './entryValues'

export const coverageErrors = ({ plan, subscriberId }: CoverageValues) => ({
  plan: requiredError(plan),
  subscriberId: requiredError(subscriberId),
})

export const consentErrors = ({ aobAccepted }: CoverageValues) => ({
  aobAccepted: requiredError(aobAccepted),
})

export const entryErrors = (values: EntryValues) => {
  const { firstName, lastName, dateOfBirth, gender } = values
  return {
    ...coverageErrors(values),
    firstName: requiredError(firstName),
    lastName: requiredError(lastName),
    gender: requiredError(gender),
    // The field gives a complete date as "1966-08-30". Anything else is as it was typed, such as "08/3", and is no valid date.
    dateOfBirth:
      dateOfBirth && !isTodayOrEarlier(dateOfBirth, 'yyyy-MM-dd')
        ? intlFormatMessage(messages.invalidDate)
        : requiredError(dateOfBirth),
  }
}
