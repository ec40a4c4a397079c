import { randomUUID } from 'node:crypto'
import type { Coverage, Instant, Wrapped } from '@zelto/wire/insurance'
import type { Card } from './Insurance'
import { organizationNamed } from './payers'

export const wrap = <Value>(value: Value): Wrapped<Value> => ({ value })

/** `time` in milliseconds, or a day: "1966-08-30". */
export const instant = (time: number | string): Instant => ({
  valueUs: (typeof time === 'string' ? Date.parse(time) : time) * 1000,
})

let newestVersion = 0

/** Each is another one than all before. */
export const makeMeta = (time = Date.now()) => ({
  versionId: wrap(String(++newestVersion)),
  lastUpdated: instant(time),
})

/** The fields as they are entered. */
export interface Entered {
  memberId?: string
  planName?: string
  groupId?: string | null
  organizationId?: string
}

/** The record with what was entered. Without an organization the insurer is only a name. */
export const coverageRecord = (
  { memberId = '', planName = '', groupId, organizationId = organizationNamed(planName) }: Entered,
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

export const makeCard = (coverageId: string, type: string, content: Buffer, time?: number): Card => ({
  reference: { id: wrap(randomUUID()), status: wrap('CURRENT'), meta: makeMeta(time) },
  coverageId,
  type,
  content,
})
