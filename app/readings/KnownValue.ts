// The values of glucose and ketones that the app knows of, typed in or measured by the blood meter, sent or not. Together they decide
// which guidance a person still has to read (`actions/readings/guidanceToRead.ts`).

import { KETONES_EMERGENCY_THRESHOLD } from './limits'
import { dangerOfGlucose, enteredAt, type GlucoseDanger, type QueuedReading, takenAt } from './QueuedReading'

/** What identifies a reading. */
export interface ReadingKey {
  kind: 'glucose' | 'ketones'
  /** In mg/dl, or mmol/L for ketones. */
  value: number
  /** When it was measured, in milliseconds since the epoch, as the programme gets it. */
  occurred_on: number
}

export interface KnownValue extends ReadingKey {
  /** When it was measured, as far as the app can tell. Differs from `occurred_on` only if the clock of the meter was wrong. */
  measuredAt: number
  /** Whether nobody knows when it was measured, because the clock of the meter was wrong. `measuredAt` is the time of the sync then. */
  isTimeGuessed?: boolean
  isFromMeter?: boolean
  /** When the app has learned of the value. */
  notedAt: number
  /** What the programme has said about it. A request that fails counts as no answer, until a later one arrives. */
  answer?: 'guidance' | 'nothing' | 'failed'
  /** Whether guidance about the value has opened, and whether the person has gone through it. */
  guidance?: 'opened' | 'read'
  /** Whether a later value, which is no longer kept, has ended what was to be said about this one. */
  isOver?: true
  /** Whether the value stands in a form that is still open, and may never be saved. */
  isInForm?: true
}

const secondOf = ({ occurred_on }: ReadingKey) => Math.floor(occurred_on / 1000)

/** Whether both are the same reading. The back end may leave out the milliseconds of a time. */
export const isSameReading = (a: ReadingKey, b: ReadingKey) =>
  a.kind === b.kind && a.value === b.value && secondOf(a) === secondOf(b)

/** The value of a reading that was typed in. Undefined for all but glucose and ketones. */
export const knownValueOf = (reading: QueuedReading): KnownValue | undefined => {
  const { type, payload } = reading
  const measuredAt = takenAt(reading)
  const times = { occurred_on: measuredAt, measuredAt, notedAt: enteredAt(reading) }
  if (type === 'glucose-measurement') return { kind: 'glucose', value: Number(payload.glucose), ...times }
  if (type === 'ketone-measurement') return { kind: 'ketones', value: Number(payload.ketones), ...times }
  return undefined
}

/** The danger for which the app has guidance of its own. */
export const dangerOf = ({ kind, value }: ReadingKey): GlucoseDanger | 'none' => {
  if (kind === 'glucose') return dangerOfGlucose(value)
  return value > KETONES_EMERGENCY_THRESHOLD ? 'ketones' : 'none'
}
