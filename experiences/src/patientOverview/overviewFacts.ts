import { compact } from '@zelto/utils/collections'
import { differenceInYears, formatDate, parseAnyDate } from '@zelto/utils/dates'
import { capitalize } from '@zelto/utils/texts'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'

/** How far the estimate of an A1c got. */
export const EA1cStatus = {
  normal: 'normal',
  invalid_base_A1c: 'invalid_base_A1c',
  no_estimate: 'no_estimate',
  low_confidence: 'low_confidence',
  below_program_days_threshold: 'below_program_days_threshold',
} as const

/** 2.345 with two decimals is 2.35, and -2.5 with none is -2. */
export const roundTo = (value: number | string, decimals: number) =>
  Math.round(Number(value) * 10 ** decimals) / 10 ** decimals

/** "67 Female, type 2 diabetes since 2015" */
export const summaryOf = ({ dob, gender, summaryStatementFreetext }: PatientOverviewData) => {
  // Nobody was born in a year to come, though it may be stored so.
  const age = dob ? Math.max(0, differenceInYears(new Date(), parseAnyDate(dob))) : 0
  return compact([compact([age, capitalize(gender)]).join(' '), summaryStatementFreetext]).join(', ')
}

const UNAVAILABLE = 'eA1c unavailable'

const STATUS_TEXTS: Partial<Record<string, string>> = {
  '': UNAVAILABLE,
  [EA1cStatus.invalid_base_A1c]: UNAVAILABLE,
  [EA1cStatus.no_estimate]: UNAVAILABLE,
  [EA1cStatus.low_confidence]: 'Not enough data last week',
  [EA1cStatus.below_program_days_threshold]: 'Available 80 days post registration',
}

/** `value` is what was estimated or measured, and `text` what stands there otherwise, or after it. */
export interface TileText {
  value?: string
  text?: string
}

export const estimatedA1c = ({ eA1c }: PatientOverviewData): TileText => {
  if (!eA1c) return { text: 'eA1c Data Not Found' }
  const text = STATUS_TEXTS[eA1c.status ?? '']
  if (text) return { text }
  const numbers = [eA1c.estimatedValue, eA1c.lower, eA1c.upper].map(each => roundTo(each ?? NaN, 1))
  if (numbers.some(Number.isNaN)) return { text: UNAVAILABLE }
  const [estimate, lower, upper] = numbers
  return { value: `${estimate} (${lower} - ${upper})` }
}

export const baselineA1c = ({ baselineA1c: baseline }: PatientOverviewData): TileText => {
  const value = baseline?.value?.value
  if (!value) return { text: 'No a1C data found.' }
  const day = baseline.effective && formatDate(parseAnyDate(baseline.effective), 'M/d/yy')
  return { value: String(value), text: ` on ${day || baseline.effective || 'Unknown Date'}` }
}
