import { parseAnyDate } from '@zelto/utils/dates'
import { differenceInCalendarDays } from '@zelto/utils/days'

const DAY_MS = 86_400_000

const HAS_TIME = /\d:\d/

/** How far a date is from now in days, each begun one counts. NaN for a text that isn't a date. */
export const countDaysAgo = (text: string) => {
  const date = parseAnyDate(text)
  const days = HAS_TIME.test(text)
    ? (Date.now() - date.getTime()) / DAY_MS
    : differenceInCalendarDays(Date.now(), date)
  return Math.ceil(Math.abs(days))
}
