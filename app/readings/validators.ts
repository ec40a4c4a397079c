import { isEmpty } from '@zelto/utils/values'
import { READING_LIMITS } from './limits'

type Value = string | number | null | undefined

const { MAX_KETONE_VALUE, WARNING_KETONE_DELTA_VALUE, WARNING_KETONE_VALUE } = READING_LIMITS

/** Rounds to three decimals. Otherwise 8.3 - 7.3 would be more than 1 (1.0000000000000009). */
const round = (value: number) => Math.round(value * 1000) / 1000

const difference = (value: Value, previous: Value) => round(Math.abs(Number(value) - Number(previous)))

/** Whether a text is a finite number. An empty text isn't one, although `Number('')` is 0. */
export const validateNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

/** Whether a ketone value is unusually high, but still possible. The patient then has to confirm it. */
export const validateKetoneInWarningRange = (value: Value) =>
  Number(value) > WARNING_KETONE_VALUE && Number(value) <= MAX_KETONE_VALUE

/** Whether a ketone value is close to the previous one, or either is missing. Otherwise the patient has to confirm it. */
export const validateKetoneDeltaInRange = (value: Value, previous: Value) =>
  isEmpty(value) || isEmpty(previous) || difference(value, previous) <= WARNING_KETONE_DELTA_VALUE

/**
 * Whether a weight differs from the previous one by no more than 10 %, or there is no previous one. Otherwise the patient has to
 * confirm it.
 */
export const validateWeightInChangeRange = (weight: Value, previous: Value) =>
  !Number(previous) || difference(weight, previous) <= round(Number(previous) / 10)
