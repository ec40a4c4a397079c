import { MONTH_AND_DAY_ORDINAL_FORMAT } from '@zelto/utils/dateFormats'
import { formatDate } from '@zelto/utils/dates'
import { addDays, parseDayKey } from '@zelto/utils/days'
import { roundToTenth } from '@zelto/utils/numbers'

/** The first and the last day of the week that ends on a day: "May 28th" and "3rd". */
export const weekUntil = (lastDay: string, language: string) => {
  const last = parseDayKey(lastDay)
  return {
    first: formatDate(addDays(last, -6), MONTH_AND_DAY_ORDINAL_FORMAT, language),
    // In Spanish a day needs its month.
    last: formatDate(last, language === 'es' ? MONTH_AND_DAY_ORDINAL_FORMAT : 'do', language),
  }
}

/** How far the estimated range lies from the baseline: first its upper end, then its lower one. */
export const changeFromBaseline = (baseline: number, lower: number, upper: number) => {
  if (lower <= baseline && baseline <= upper) return undefined
  const distances = [upper, lower].map(bound => roundToTenth(Math.abs(baseline - bound)))
  return { direction: baseline > upper ? 'decrease' : 'increase', range: distances.join('-') } as const
}
