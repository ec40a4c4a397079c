import { type Coverage } from '@zelto/wire/insurance'

/** A coverage or an insurer's response. */
type InsuranceRecord = Pick<Coverage, 'meta'>

const storedAt = (record: InsuranceRecord | undefined) =>
  Number(record?.meta?.lastUpdated?.valueUs ?? NaN) / 1000

/**
 * Whether the first record was stored before the second one. A response that is older than the coverage is about an earlier
 * version of the coverage. False if one of the records has no time.
 */
export const isOlder = (record: InsuranceRecord | undefined, other: InsuranceRecord | undefined) =>
  storedAt(record) < storedAt(other)

/** If there is no response after this time, none will follow. */
const LONGEST_WAIT_MS = 10 * 60_000

/** Whether a coverage was stored so recently that the insurer may still respond to it. */
export const isResponseExpected = (coverage: InsuranceRecord) =>
  storedAt(coverage) > Date.now() - LONGEST_WAIT_MS
