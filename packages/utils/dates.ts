import { messages } from '@zelto/translations/messages'
import type { Locale } from 'date-fns'
import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays'
import { format } from 'date-fns/format'
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict'
import { formatDistanceToNow as distanceToNow } from 'date-fns/formatDistanceToNow'
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict'
import { isSameDay } from 'date-fns/isSameDay'
import { isSameMonth } from 'date-fns/isSameMonth'
import { isValid } from 'date-fns/isValid'
import { es } from 'date-fns/locale/es'
import { parse } from 'date-fns/parse'
import { parseISO as parseISOText } from 'date-fns/parseISO'
import { startOfDay } from 'date-fns/startOfDay'
import { parseTime } from './days'
import { intlFormatMessage } from './messages'

export { differenceInYears } from 'date-fns/differenceInYears'

type Text = string | null | undefined

/** Gives an invalid date for a text that isn't one. */
export const parseDate = (text: Text, pattern: string, reference: Date) =>
  parse(text ?? '', pattern, reference)

/** Whether a text is a whole day that has come, by the clock of the person who types it. */
export const isPastDay = (text: string, pattern: string) =>
  text.length === pattern.length && +parseDate(text, pattern, new Date()) <= Date.now()

/** Gives an invalid date for a text that isn't one. */
export const parseISO = (text: Text) => parseISOText(text ?? '')

const locales: Partial<Record<string, Locale>> = { es }

/**
 * The Spanish order of day and month, for the patterns of dates in texts. Months are words: forms take 3/4 for March 4,
 * whatever the language.
 */
const SPANISH_PATTERNS: Partial<Record<string, string>> = {
  'EEEE, MMM d, yyyy': "EEEE, d 'de' MMMM 'de' yyyy",
  'EEEE, MMMM d': "EEEE, d 'de' MMMM",
  'MMMM d, yyyy': "d 'de' MMMM 'de' yyyy",
  'MMM do, y': "d 'de' MMMM 'de' y",
  'MMM do': "d 'de' MMM",
  'MMM d': 'd MMM',
  'MMM d, yyyy': 'd MMM yyyy',
  'MMM d, yyyy — h:mm a': 'd MMM yyyy — h:mm a',
  'M/d/yyyy h:mm a': 'd MMM yyyy h:mm a',
  'M/d': 'd MMM',
  'MM/dd': 'd MMM',
  do: 'd',
}

/**
 * Also reads texts of other forms than ISO 8601: in a browser such as "March 10, 2024", on phones hardly any. `Date`
 * comes second, since it takes a day without a time for midnight in UTC.
 */
export const parseAnyDate = (text: string) => {
  const date = parseISO(text)
  return isValid(date) ? date : new Date(text)
}

/** "" for an invalid date. It is English unless a language is given. */
export const formatDate = (date: Date | number, pattern: string, language = 'en') => {
  const ownPattern = language === 'es' ? SPANISH_PATTERNS[pattern] : undefined
  return isValid(date) ? format(date, ownPattern ?? pattern, { locale: locales[language] }) : ''
}

/** Begins with a capital letter, also in Spanish, which writes the names of days with a small one. */
export const formatDateHeading = (date: Date | number, pattern: string, language?: string) => {
  const text = formatDate(date, pattern, language)
  return text.charAt(0).toUpperCase() + text.slice(1)
}

/** Days of one week: "Mar 4-10". In Spanish "4-10 mar", and "30 nov-6 dic" across the end of a month. */
export const formatDayRange = (first: Date, last: Date, language = 'en') => {
  const start = formatDate(first, 'MMM d', language)
  if (isSameDay(first, last)) return start
  if (language !== 'es') return `${start}-${formatDate(last, 'd')}`
  return `${isSameMonth(first, last) ? formatDate(first, 'd') : start}-${formatDate(last, 'MMM d', language)}`
}

/** "3 days ago"; "" for an invalid date. In English words, unless a language is given. */
export const formatDistanceToNow = (
  date: Date | number,
  { addSuffix, language = 'en' }: { addSuffix?: boolean; language?: string } = {},
) => (isValid(date) ? distanceToNow(date, { addSuffix, locale: locales[language] }) : '')

/** The time between two dates in the largest unit that fits, or in days: "14 days". */
export const formatDistance = (
  start: Date,
  end: Date,
  { unit, addSuffix, language = 'en' }: { unit?: 'day'; addSuffix?: boolean; language?: string } = {},
) => formatDistanceStrict(start, end, { unit, addSuffix, locale: locales[language] })

/** A text that is no date comes back as it is: it may still be being typed. */
export const convertDate = (from: string, to: string, text: string) =>
  formatDate(parseDate(text, from, startOfDay(new Date())), to) || text

/** Whole days from the day of a "yyyy-MM-dd H:m:s" until today; negative for a day to come. */
export const calculateDaysSinceDate = (text: Text) => {
  const date = parseDate(text, 'yyyy-MM-dd H:m:s', new Date())
  return isValid(date) ? differenceInCalendarDays(new Date(), date) : null
}

export const getAdaptationDaysText = (count: number | null) => {
  if (count === null) return intlFormatMessage(messages.adaptationDateNotSet)
  return intlFormatMessage(count < 0 ? messages.untilAdaptation : messages.intoAdaptation)
}

export const getRegistrationDateText = (text: Text) => {
  if (!text) return intlFormatMessage(messages.registrationDateNotSet)
  return formatDate(parseAnyDate(text), 'MM/dd/yyyy') || intlFormatMessage(messages.registrationDateInvalid)
}

/** "3 days", "1 month"; "" without a date. */
export const calculateTimeSinceDate = (isoText: Text) => {
  const date = parseTime(isoText)
  return isValid(date) ? formatDistanceToNowStrict(date) : ''
}

/** "2 days" gives "2d"; anything but two words gives "". */
export const abbreviateTimeSinceDate = (text: string) => {
  const [count, unit, ...more] = text.split(' ')
  return count && unit && !more.length ? count + unit[0] : ''
}
