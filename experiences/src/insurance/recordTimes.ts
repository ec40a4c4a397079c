import { type Coverage } from '@zelto/wire/insurance'

/** A coverage, or what an insurer says to one. */
type InsuranceRecord = Pick<Coverage, 'meta'>

const storedAt = (record: InsuranceRecord | undefined) =>
  Number(record?.meta?.lastUpdated?.valueUs ?? NaN) / 1000

/**
 * Whether a record was stored before another. An insurer's response that is older than the coverage is about what the
 * coverage was before. False if one of them has no time.
 */
export const isOlder = (record: InsuranceRecord | undefined, other: InsuranceRecord | undefined) =>
  storedAt(record) < storedAt(other)

/** An insurer that hasn't answered for so long won't answer any more. */
const LONGEST_WAIT_MS = 10 * 60_000

/** Whether a coverage was stored so recently that the insurer may still answer about it. */
export const isResponseExpected = (coverage: InsuranceRecord) =>
  storedAt(coverage) > Date.now() - LONGEST_WAIT_MS
