import { messages } from '@zelto/translations/messages'
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { isValid } from 'date-fns/isValid'
import { formatDate, parseAnyDate, parseDate } from './dates'
import { intlFormatMessage } from './messages'

// Dates in the header that staff see above a patient's pages, such as "12 days into adaptation".

/** Calendar days from a time such as "2026-03-02 0:0:0" until today, negative for a later day. Null without a valid time. */
export const calculateDaysSinceDate = (text: string | null | undefined) => {
  const date = parseDate(text, 'yyyy-MM-dd H:m:s', new Date())
  return isValid(date) ? differenceInCalendarDays(new Date(), date) : null
}

/**
 * The words that follow the number of days in the header: "into adaptation" in "12 days into adaptation", and "until adaptation"
 * for a negative number, which the header shows without its sign. Without a date, the words are the whole text.
 */
export const getAdaptationDaysText = (daysSinceAdaptation: number | null) => {
  if (daysSinceAdaptation === null) return intlFormatMessage(messages.adaptationDateNotSet)
  return intlFormatMessage(daysSinceAdaptation < 0 ? messages.untilAdaptation : messages.intoAdaptation)
}

export const getRegistrationDateText = (text: string | null | undefined) => {
  if (!text) return intlFormatMessage(messages.registrationDateNotSet)
  return formatDate(parseAnyDate(text), 'MM/dd/yyyy') || intlFormatMessage(messages.registrationDateInvalid)
}
