import { DATE_TIME_FORMAT, SHORT_DATE_FORMAT, TIME_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { addDays, isSameDay, startOfDay, subMonths } from '@zelto/utils/days'
import { formatDistance, formatDistanceToNow } from '@zelto/utils/timeDistances'

const HOUR_MS = 60 * 60 * 1000

/**
 * Formats a time in the past relative to now, more exactly the more recent it is:
 *
 * | when                     | text                  |
 * | ------------------------ | --------------------- |
 * | less than an hour ago    | 5 minutes ago         |
 * | earlier today            | 9:05 AM               |
 * | less than 24 hours ago   | about 20 hours ago    |
 * | less than three days ago | 2 days ago — 9:05 AM  |
 * | less than a month ago    | Mar 4, 2026 — 9:05 AM |
 * | earlier                  | Mar 4, 2026           |
 */
export const formattedRelative = (time: Date, language = 'en') => {
  const now = new Date()
  const age = now.getTime() - time.getTime()
  const distance = () => formatDistanceToNow(time, { addSuffix: true, language })
  const clockTime = () => formatDate(time, TIME_FORMAT, language)
  if (age < HOUR_MS) return distance()
  if (isSameDay(time, now)) return clockTime()
  if (age < 24 * HOUR_MS) return distance()
  if (time > addDays(now, -3)) {
    // Counts calendar days, not periods of 24 hours: beside a time of day, "1 day ago" means yesterday.
    const days = formatDistance(startOfDay(time), startOfDay(now), { unit: 'day', addSuffix: true, language })
    return `${days} — ${clockTime()}`
  }
  return formatDate(time, time > subMonths(now, 1) ? DATE_TIME_FORMAT : SHORT_DATE_FORMAT, language)
}
