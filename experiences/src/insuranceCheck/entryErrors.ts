import { messages } from '@zelto/translations/messages'
import { parseDate } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type CoverageValues, type EntryValues } from './entryValues'

const required = (value: unknown) => (value ? undefined : intlFormatMessage(messages.requiredErrorText))

const isDay = (text: string) => !Number.isNaN(Number(parseDate(text, 'yyyy-MM-dd', new Date())))

export const coverageErrors = ({ plan, subscriberId }: CoverageValues) => ({
  plan: required(plan),
  subscriberId: required(subscriberId),
})

export const consentErrors = ({ aobAccepted }: CoverageValues) => ({ aobAccepted: required(aobAccepted) })

export const entryErrors = (values: EntryValues) => {
  const { firstName, lastName, dateOfBirth, gender } = values
  return {
    ...coverageErrors(values),
    firstName: required(firstName),
    lastName: required(lastName),
    gender: required(gender),
    // Half a date is held as it was typed.
    dateOfBirth:
      dateOfBirth && !isDay(dateOfBirth) ? intlFormatMessage(messages.invalidDate) : required(dateOfBirth),
  }
}
