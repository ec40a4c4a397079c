import { formatDistance as roundedDistance } from 'date-fns/formatDistance'
import { formatDistanceStrict } from 'date-fns/formatDistanceStrict'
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

const DAY_MS = 24 * 60 * 60_000

/** The rounded time from a date until now, such as "about 1 hour"; "" for an invalid date. */
export const formatDistanceToNow = (date: Date | number, { addSuffix, language }: DistanceOptions = {}) => {
  if (!isValid(date)) return ''
  const now = Date.now()
  const distance = +date - now
  const options = { addSuffix, locale: localeOf(language) }
  // date-fns compares what clocks show. In the night when they are set back, that would be "-45 minutes ago". So it gets the same
  // distance around the first of January 1970, when clocks were changed nowhere.
  return Math.abs(distance) < DAY_MS
    ? roundedDistance(distance, 0, options)
    : roundedDistance(date, now, options)
}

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
