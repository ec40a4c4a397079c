// The texts of the patient overview, made from the patient's record.

import { compact } from '@zelto/utils/collections'
import { differenceInYears, formatDate, parseAnyDate } from '@zelto/utils/dates'
import { capitalize } from '@zelto/utils/texts'
import { type PatientOverviewData } from '@zelto/wire/staffPatient'

/** Whether the back end could estimate a patient's current A1c ("normal"), and if not, why. */
export const EA1cStatus = {
  normal: 'normal',
  invalid_base_A1c: 'invalid_base_A1c',
  no_estimate: 'no_estimate',
  low_confidence: 'low_confidence',
  below_program_days_threshold: 'below_program_days_threshold',
} as const

/** Rounds to a number of decimals: 2.345 to 2.35 with two. A half is rounded up, also below zero: -2.5 to -2. */
export const roundTo = (value: number | string, decimals: number) =>
  Math.round(Number(value) * 10 ** decimals) / 10 ** decimals

/** Returns a line such as "67 Female, type 2 diabetes since 2015", without what isn't known. */
export const getSummary = ({ dob, gender, summaryStatementFreetext }: PatientOverviewData) => {
  // A wrong date of birth in the future would give a negative age. An age of 0 is left out.
  const age = dob ? Math.max(0, differenceInYears(new Date(), parseAnyDate(dob))) : 0
  const ageAndGender = compact([age, capitalize(gender)]).join(' ')
  return compact([ageAndGender, summaryStatementFreetext]).join(', ')
}

/** The content of a tile: a text in bold, followed by one in regular letters. Tiles without data have only the second. */
export interface TileContent {
  boldText?: string
  text?: string
}

const UNAVAILABLE = 'eA1c unavailable'

/** The texts for the statuses without an estimate. With "normal", and any status that is still unknown here, there is one. */
const TEXTS_WITHOUT_ESTIMATE: Partial<Record<string, string>> = {
  [EA1cStatus.invalid_base_A1c]: UNAVAILABLE,
  [EA1cStatus.no_estimate]: UNAVAILABLE,
  [EA1cStatus.low_confidence]: 'Not enough data last week',
  [EA1cStatus.below_program_days_threshold]: 'Available 80 days post registration',
}

/** Returns the estimate with its range, "6 (5.8 - 6.3)", or the reason why there is none. */
export const getEstimatedA1c = ({ eA1c }: PatientOverviewData): TileContent => {
  if (!eA1c) return { text: 'eA1c Data Not Found' }
  if (!eA1c.status) return { text: UNAVAILABLE }
  const textWithoutEstimate = TEXTS_WITHOUT_ESTIMATE[eA1c.status]
  if (textWithoutEstimate) return { text: textWithoutEstimate }

  const numbers = [eA1c.estimatedValue, eA1c.lower, eA1c.upper].map(value => roundTo(value ?? NaN, 1))
  if (numbers.some(Number.isNaN)) return { text: UNAVAILABLE }
  const [estimate, lower, upper] = numbers
  return { boldText: `${estimate} (${lower} - ${upper})` }
}

/** Returns the A1c from the beginning of the treatment, with the day on which it was measured. */
export const getBaselineA1c = ({ baselineA1c }: PatientOverviewData): TileContent => {
  const value = baselineA1c?.value?.value
  if (!value) return { text: 'No a1C data found.' }
  const { effective } = baselineA1c
  const day = effective && formatDate(parseAnyDate(effective), 'M/d/yy')
  return { boldText: String(value), text: ` on ${day || effective || 'Unknown Date'}` }
}
