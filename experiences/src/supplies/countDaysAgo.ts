import { parseAnyDate } from '@zelto/utils/dates'

const DAY_MS = 86_400_000

/** How far a date is from now in days, each begun one counts. NaN for a text that isn't a date. */
export const countDaysAgo = (date: string) =>
  Math.ceil(Math.abs(Date.now() - parseAnyDate(date).getTime()) / DAY_MS)
