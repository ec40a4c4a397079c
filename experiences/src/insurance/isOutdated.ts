import { type Coverage } from '@zelto/wire/insurance'

type Stored = Pick<Coverage, 'meta'>

const timeOf = (record: Stored | undefined) => Number(record?.meta?.lastUpdated?.valueUs ?? NaN)

/**
 * Whether an insurer's answer came before the coverage was `stored`, by whomever: then it is about an earlier one. So is what
 * was known of the coverage itself before. What has no time counts.
 */
export const isOutdated = (known: Stored | undefined, stored: Stored | undefined) =>
  timeOf(known) < timeOf(stored)
