import { parseAnyDate } from '@zelto/utils/dates'
import { differenceInCalendarDays } from '@zelto/utils/days'

const DAY_MS = 86_400_000

const TIME_OF_DAY = /\d:\d/

/**
 * Returns the number of days between a date and now, rounded up. A text without a time of day is compared by calendar days.
 * Returns NaN for a text that isn't a date.
 */
export const countDaysAgo = (text: string) => {
  const date = parseAnyDate(text)
  const days = TIME_OF_DAY.test(text)
    ? (Date.now() - date.getTime()) / DAY_MS
    : differenceInCalendarDays(Date.now(), date)
  return Math.ceil(Math.abs(days))
}
