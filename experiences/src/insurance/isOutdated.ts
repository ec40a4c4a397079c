import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'

const timeOf = (record: Pick<Coverage, 'meta'> | undefined) => Number(record?.meta?.lastUpdated?.valueUs ?? NaN)

/**
 * Whether an insurer's answer came before the coverage was stored, by whomever: then it is about an earlier one. An answer
 * without a time counts.
 */
export const isOutdated = (answer: EligibilityResponse | undefined, stored: Coverage | undefined) =>
  timeOf(answer) < timeOf(stored)
