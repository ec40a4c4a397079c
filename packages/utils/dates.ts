import { format } from 'date-fns/format'
import { isSameDay } from 'date-fns/isSameDay'
import { isSameMonth } from 'date-fns/isSameMonth'
import { isValid } from 'date-fns/isValid'
import { es } from 'date-fns/locale/es'
import { parse } from 'date-fns/parse'
import { parseISO as parseISOText } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { spanishPattern } from './spanishPattern'

// Reads and writes dates by patterns of date-fns, such as "MMM d, yyyy". A text that isn't a date gives an invalid date, and
// an invalid date is written as "".

export { differenceInYears } from 'date-fns/differenceInYears'

type DateText = string | null | undefined

/**
 * Reads a text by a pattern. Larger units that the pattern lacks, such as the year in "MM/dd", are those of the reference date.
 * Smaller ones have their lowest value: without a time, the result is midnight.
 */
export const parseDate = (text: DateText, pattern: string, reference: Date) =>
  parse(text ?? '', pattern, reference)

/** A text without a time is midnight on the device's clock. With `new Date` it would be midnight in UTC. */
export const parseISO = (text: DateText) => parseISOText(text ?? '')

/**
 * For texts that may not be in ISO 8601 format, such as "March 10, 2024". Only browsers read those; on phones, they mostly
 * give an invalid date.
 */
export const parseAnyDate = (text: string) => {
  const date = parseISO(text)
  return isValid(date) ? date : new Date(text)
}

/** Whether a typed text is a complete date that isn't in the future. */
export const isTodayOrEarlier = (text: string, pattern: string) => {
  const isComplete = text.length === pattern.length
  return isComplete && +parseDate(text, pattern, new Date()) <= Date.now()
}

/**
 * Without a `language`, the date is English. In Spanish, the day stands before the month. `spanishPattern.ts` lists the Spanish
 * form of each pattern that the app uses. With a pattern that isn't listed there, a Spanish date keeps the English order.
 */
export const formatDate = (date: Date | number, pattern: string, language = 'en') => {
  if (!isValid(date)) return ''
  return language === 'es' ? format(date, spanishPattern(pattern), { locale: es }) : format(date, pattern)
}

/** Rewrites a date from one pattern to another. Any other text stays as it is, since the person may still be typing. */
export const convertDate = (from: string, to: string, text: string) =>
  formatDate(parseDate(text, from, startOfDay(new Date())), to) || text

/** Begins with a capital letter, also in Spanish, where names of days and months have a small one. */
export const formatDateHeading = (date: Date | number, pattern: string, language?: string) => {
  const text = formatDate(date, pattern, language)
  return text.charAt(0).toUpperCase() + text.slice(1)
}

/**
 * The days from `first` to `last`, which belong to the same week:
 *
 * | days          | English    | Spanish        |
 * | ------------- | ---------- | -------------- |
 * | in one month  | "Mar 4-10" | "4-10 mar"     |
 * | in two months | "Nov 30-6" | "30 nov-6 dic" |
 * | a single day  | "Mar 4"    | "4 mar"        |
 *
 * English needs no second month: within a week, "30-6" can only lead into the next one. In Spanish the month comes last, so
 * "30-6 dic" would move the first day into December.
 */
export const formatDayRange = (first: Date, last: Date, language = 'en') => {
  const start = formatDate(first, 'MMM d', language)
  if (isSameDay(first, last)) return start
  if (language !== 'es') return `${start}-${formatDate(last, 'd')}`
  const spanishStart = isSameMonth(first, last) ? formatDate(first, 'd') : start
  return `${spanishStart}-${formatDate(last, 'MMM d', language)}`
}
