import { type Coverage } from '@zelto/wire/insurance'

type Stored = Pick<Coverage, 'meta'>

/** In microseconds. */
const timeOf = (record: Stored | undefined) => Number(record?.meta?.lastUpdated?.valueUs ?? NaN)

/** An insurer that hasn't answered for so long won't answer any more. */
const LONGEST_WAIT_MS = 10 * 60_000

/**
 * Whether an insurer's answer came before the coverage was `stored`, by whomever: then it is about an earlier one. So is what
 * was known of the coverage itself before. What has no time counts.
 */
export const isOutdated = (known: Stored | undefined, stored: Stored | undefined) =>
  timeOf(known) < timeOf(stored)

/** Whether the insurer may still answer about the coverage, since it was stored only a while ago. */
export const isAnswerExpected = (stored: Stored) => timeOf(stored) / 1000 > Date.now() - LONGEST_WAIT_MS
