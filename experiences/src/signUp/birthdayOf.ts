import { parseDate } from '@zelto/utils/dates'

/**
 * Parses a date of birth such as "05/01/1970", as midnight in this time zone. Returns an invalid date for a day that doesn't
 * exist.
 */
export const birthdayOf = (text: string) => parseDate(text, 'MM/dd/yyyy', new Date())
