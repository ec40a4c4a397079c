import { isEmpty } from '@zelto/utils/values'
import { READING_LIMITS } from './limits'

// Checks of a typed reading. If an unusual value is found, the form asks the patient to confirm it before it is sent:
//
// | function                       | the patient has to confirm |
// | ------------------------------ | -------------------------- |
// | `validateKetoneInWarningRange` | if it returns true         |
// | `validateKetoneDeltaInRange`   | if it returns false        |
// | `validateWeightInChangeRange`  | if it returns false        |

type Value = string | number | null | undefined

const { MAX_KETONE_VALUE, WARNING_KETONE_DELTA_VALUE, WARNING_KETONE_VALUE } = READING_LIMITS

/** Rounds to three decimals. Otherwise 8.3 - 7.3 would be more than 1 (1.0000000000000009). */
const round = (value: number) => Math.round(value * 1000) / 1000

const difference = (value: Value, previous: Value) => round(Math.abs(Number(value) - Number(previous)))

/** Whether a text is a finite number. An empty text isn't one, although `Number('')` is 0. */
export const validateNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

/** Whether a ketone value is unusually high, but still possible. */
export const validateKetoneInWarningRange = (value: Value) =>
  Number(value) > WARNING_KETONE_VALUE && Number(value) <= MAX_KETONE_VALUE

/** Whether a ketone value is close to the previous one. True if either of them is missing. */
export const validateKetoneDeltaInRange = (value: Value, previous: Value) =>
  isEmpty(value) || isEmpty(previous) || difference(value, previous) <= WARNING_KETONE_DELTA_VALUE

/** Whether a weight differs from the previous one by no more than 10 %. True if the previous one is missing or 0. */
export const validateWeightInChangeRange = (weight: Value, previous: Value) =>
  !Number(previous) || difference(weight, previous) <= round(Number(previous) / 10)
