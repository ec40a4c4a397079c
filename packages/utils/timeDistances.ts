import { formatDistanceStrict } from 'date-fns/formatDistanceStrict'
import { formatDistanceToNow as distanceToNow } from 'date-fns/formatDistanceToNow'
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict'
import { isValid } from 'date-fns/isValid'
import { es } from 'date-fns/locale/es'
import { parseTime } from './parseTime'

// The time between two dates, in words. Without a `language`, they are English.

interface DistanceOptions {
  /** Adds "ago" or "in": "3 days ago". */
  addSuffix?: boolean
  language?: string
}

const localeOf = (language?: string) => (language === 'es' ? es : undefined)

/** The rounded time from a date until now, such as "about 1 hour"; "" for an invalid date. */
export const formatDistanceToNow = (date: Date | number, { addSuffix, language }: DistanceOptions = {}) =>
  isValid(date) ? distanceToNow(date, { addSuffix, locale: localeOf(language) }) : ''

/** The time between two dates in the largest unit that fits, "2 weeks", or always in days: "14 days". */
export const formatDistance = (
  start: Date,
  end: Date,
  { unit, addSuffix, language }: DistanceOptions & { unit?: 'day' } = {},
) => formatDistanceStrict(start, end, { unit, addSuffix, locale: localeOf(language) })

/** How long ago a time was that a server has sent: "3 days", "1 month". "" without a time. */
export const calculateTimeSinceDate = (isoText: string | null | undefined) => {
  const date = parseTime(isoText)
  return isValid(date) ? formatDistanceToNowStrict(date) : ''
}

/**
 * Shortens a time to its number and the first letter of its unit, as search results show it: "2d" for "2 days". By design,
 * minutes and months look the same. Any other text gives "".
 */
export const abbreviateTimeSinceDate = (text: string) => {
  const [count, unit, ...more] = text.split(' ')
  return count && unit && !more.length ? count + unit[0] : ''
}
