// The values of glucose and ketones that the app knows of, typed in or measured by the blood meter, sent or not. Together they decide
// which guidance a person still has to read (`actions/readings/guidanceToRead.ts`).

import { type BiomarkerReading } from '@zelto/experiences/biomarkers/BiomarkerHeader'
import { parseTime } from '@zelto/utils/parseTime'
import {
  GLUCOSE_DIABETIC_THRESHOLD_LOWER,
  GLUCOSE_EMERGENCY_THRESHOLD,
  GLUCOSE_HIGH_THRESHOLD,
  GLUCOSE_NEARLY_LOW_THRESHOLD,
  GLUCOSE_RECHECK_THRESHOLD,
  KETONES_911_THRESHOLD,
  KETONES_EMERGENCY_THRESHOLD,
  KETONES_GUIDANCE_THRESHOLD,
} from '@zelto/utils/readingThresholds'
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
  /** When it was measured, as far as the app can tell. Differs from `occurred_on` if a clock was wrong, or if the time is guessed. */
  measuredAt: number
  /**
   * Whether nobody knows when it was measured, because the clock of the meter was wrong, or a form was open for long. `measuredAt` is the
   * latest possible time then.
   */
  isTimeGuessed?: boolean
  isFromMeter?: boolean
  /** When the app has learned of the value. */
  notedAt: number
  /**
   * What the programme has said about it. A request that fails counts as no answer, until a later one arrives. What the form has `refused`,
   * such as 999, is never sent.
   */
  answer?: 'guidance' | 'nothing' | 'failed' | 'refused'
  /** Whether guidance about the value has opened, and whether the person has gone through it. */
  guidance?: 'opened' | 'read'
  /** When they have gone through it, in milliseconds since the epoch. */
  readAt?: number
  /** Whether a later value, which is no longer kept, has ended what was to be said about this one. */
  isOver?: true
}

const secondOf = ({ occurred_on }: ReadingKey) => Math.floor(occurred_on / 1000)

/** Whether both are the same reading. The back end may leave out the milliseconds of a time. */
export const isSameReading = (a: ReadingKey, b: ReadingKey) =>
  a.kind === b.kind && a.value === b.value && secondOf(a) === secondOf(b)

/** The key of the value that a modal shows. Undefined for a blood pressure, which must not be taken for glucose of 190. */
export const keyOfGlucose = ({ type, value, occurred_on }: BiomarkerReading): ReadingKey | undefined =>
  type === 'blood_pressure'
    ? undefined
    : {
        kind: type === 'blood_glucose' ? 'glucose' : 'ketones',
        value,
        occurred_on: +parseTime(occurred_on),
      }

/** The value of a reading that was typed in. Undefined for all but glucose and ketones. */
export const knownValueOf = (reading: QueuedReading): KnownValue | undefined => {
  const { type, payload } = reading
  const measuredAt = takenAt(reading)
  const times = { occurred_on: measuredAt, measuredAt, notedAt: enteredAt(reading) }
  if (type === 'ketone-measurement') return { kind: 'ketones', value: Number(payload.ketones), ...times }
  if (type === 'glucose-measurement') return { kind: 'glucose', value: Number(payload.glucose), ...times }
  return undefined
}

/** The danger for which the app has guidance of its own. */
export const dangerOf = ({ kind, value }: ReadingKey): GlucoseDanger | 'none' => {
  if (kind === 'glucose') return dangerOfGlucose(value)
  if (value > KETONES_911_THRESHOLD) return 'veryHighKetones'
  return value > KETONES_EMERGENCY_THRESHOLD ? 'ketones' : 'none'
}

export const isLow = ({ kind, value }: ReadingKey) =>
  kind === 'glucose' && value < GLUCOSE_DIABETIC_THRESHOLD_LOWER

/** Whether glucose is so high that the programme asks for a second measurement. */
export const isVeryHigh = ({ kind, value }: ReadingKey) =>
  kind === 'glucose' && value > GLUCOSE_RECHECK_THRESHOLD

/** Whether guidance about the value can't wait, although it isn't low. */
export const isUrgentlyHigh = ({ kind, value }: ReadingKey) =>
  kind === 'glucose' ? value > GLUCOSE_EMERGENCY_THRESHOLD : value >= KETONES_GUIDANCE_THRESHOLD

const MINUTE_MS = 60_000
const HOUR_MS = 60 * MINUTE_MS

const minuteOf = ({ measuredAt }: KnownValue) => Math.floor(measuredAt / MINUTE_MS)

/** Sorts by time. Of two values for the same minute, the one that was typed last is the later: it corrects the other. */
export const latestLast = (values: KnownValue[]) => [...values].sort((a, b) => minuteOf(a) - minuteOf(b))

/**
 * Whether a later value ends what there was to say about an earlier one:
 *
 * | earlier   | later                | in between        | because                                                            |
 * | --------- | -------------------- | ----------------- | ------------------------------------------------------------------ |
 * | below 90  | 70 to 200            | at least 10 min   | nobody needs sugar any more                                        |
 * | below 90  | above 200            | at least an hour  | before that it may be sugar on the fingers, above all after juice  |
 * | above 300 | 200 or below         | any time          | "Continue taking any medications" harms whoever is low by then     |
 *
 * If the time of the later value is guessed, only what is certain counts:
 *
 * - A value from a form that was open for long was measured after the form was opened.
 * - A value of a meter with a wrong clock is only known to be later than others of the meter. So it ends nothing about low glucose.
 */
export const isEndedBy = (earlier: KnownValue, later: KnownValue) => {
  if (earlier.kind !== 'glucose' || later.kind !== 'glucose') return false
  const isFromWrongClock = !!later.isTimeGuessed && !!later.isFromMeter
  const measuredAfter = later.isTimeGuessed ? later.occurred_on : later.measuredAt
  if (isVeryHigh(earlier)) {
    const isGuessedLater = isFromWrongClock ? !!earlier.isFromMeter : measuredAfter >= earlier.measuredAt
    const isOrderKnown = !later.isTimeGuessed || isGuessedLater
    return later.value <= GLUCOSE_HIGH_THRESHOLD && isOrderKnown
  }
  if (earlier.value >= GLUCOSE_NEARLY_LOW_THRESHOLD || isLow(later) || isFromWrongClock) return false
  const neededMs = later.value <= GLUCOSE_HIGH_THRESHOLD ? 10 * MINUTE_MS : HOUR_MS
  return measuredAfter - earlier.measuredAt >= neededMs
}
