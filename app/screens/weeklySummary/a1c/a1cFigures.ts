import { MONTH_AND_DAY_ORDINAL_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { addDays, parseDayKey } from '@zelto/utils/days'
import { roundToTenth } from '@zelto/utils/numbers'

/** Formats the first and the last day of the week that ends with `lastDay`: "May 28th" and "3rd". */
export const weekUntil = (lastDay: string, language: string) => {
  const last = parseDayKey(lastDay)
  return {
    first: formatDate(addDays(last, -6), MONTH_AND_DAY_ORDINAL_FORMAT, language),
    // In Spanish, an ordinal number alone doesn't read as a date. So the month is repeated.
    last: formatDate(last, language === 'es' ? MONTH_AND_DAY_ORDINAL_FORMAT : 'do', language),
  }
}

/**
 * Returns how far the estimated range lies below or above the baseline: with a baseline of 8.1 and a range from 6.1 to 6.6, that is
 * "1.5-2". Undefined if the baseline lies within the range.
 */
export const changeFromBaseline = (baseline: number, lower: number, upper: number) => {
  if (lower <= baseline && baseline <= upper) return undefined
  const distances = [upper, lower].map(bound => roundToTenth(Math.abs(baseline - bound)))
  return { direction: baseline > upper ? 'decrease' : 'increase', range: distances.join('-') } as const
}
