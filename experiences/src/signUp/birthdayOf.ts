import { parseDate } from '@zelto/utils/dates'

/** The start of that day here, for a text like "05/01/1970". An invalid date for a day that doesn't exist. */
export const birthdayOf = (text: string) => parseDate(text, 'MM/dd/yyyy', new Date())
