import { randomUUID } from 'node:crypto'
import type { Coverage, Instant, Wrapped } from '@zelto/wire/insurance'
import type { Card } from './Insurance'
import { organizationNamed } from './payers'

/** The insurance API wraps each value in an object. */
export const wrap = <Value>(value: Value): Wrapped<Value> => ({ value })

/** Converts a time in milliseconds, or a date such as "1966-08-30", to the API's form in microseconds. */
export const toInstant = (time: number | string): Instant => ({
  valueUs: (typeof time === 'string' ? Date.parse(time) : time) * 1000,
})

/** The API's numbers for the two kinds of names. */
export const NAME_USES = { usual: 1, official: 2 }

let newestVersion = 0

/** Creates the metadata of a record that was just changed. Each has a new version. */
export const makeMeta = (time = Date.now()) => ({
  versionId: wrap(String(++newestVersion)),
  lastUpdated: toInstant(time),
})

/** The fields of an insurance form. */
export interface CoverageForm {
  memberId?: string
  planName?: string
  groupId?: string | null
  organizationId?: string
}

/** Converts an insurance form to a coverage. `base` is the stored coverage that the form changes. */
export const toCoverage = (
  { memberId = '', planName = '', groupId, organizationId = organizationNamed(planName) }: CoverageForm,
  base: Coverage = { id: wrap(randomUUID()), order: wrap(0) },
): Coverage => ({
  ...base,
  meta: makeMeta(),
  subscriberId: wrap(memberId),
  grouping: { group: wrap(groupId ?? ''), plan: wrap(planName) },
  payor: [
    { display: wrap(planName), ...(organizationId && { uri: wrap(`Organization/${organizationId}`) }) },
  ],
})

/** Creates the record of an insurance card's file. */
export const makeCard = (coverageId: string, type: string, content: Buffer, time?: number): Card => ({
  reference: { id: wrap(randomUUID()), status: wrap('CURRENT'), meta: makeMeta(time) },
  coverageId,
  type,
  content,
})
