import { isEmpty } from '@zelto/utils/values'
import { READING_LIMITS } from './limits'

type Value = string | number | null | undefined

const { MAX_KETONE_VALUE, WARNING_KETONE_DELTA_VALUE, WARNING_KETONE_VALUE } = READING_LIMITS

/** Without digits beyond the third decimal, which come from calculating with fractions. */
const round = (value: number) => Math.round(value * 1000) / 1000

const difference = (value: Value, previous: Value) => round(Math.abs(Number(value) - Number(previous)))

/** Whether a text is a finite number. `Number` takes an empty one for 0. */
export const validateNumber = (text: string) => text.trim() !== '' && Number.isFinite(Number(text))

/** Whether ketones are possible, but so high that the patient is asked whether they are right. */
export const validateKetoneInWarningRange = (value: Value) =>
  Number(value) > WARNING_KETONE_VALUE && Number(value) <= MAX_KETONE_VALUE

/** Whether ketones are as close to the previous ones as usual. If not, the patient is asked whether they are right. */
export const validateKetoneDeltaInRange = (value: Value, previous: Value) =>
  isEmpty(value) || isEmpty(previous) || difference(value, previous) <= WARNING_KETONE_DELTA_VALUE

/** Whether the weight differs from the previous one by no more than a tenth of that. A previous one of 0 is none. */
export const validateWeightInChangeRange = (weight: Value, previous: Value) =>
  !Number(previous) || difference(weight, previous) <= round(Number(previous) / 10)
