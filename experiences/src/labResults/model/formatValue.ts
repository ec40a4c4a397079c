/*
 * Turns a measured value into the text of a table cell, choosing by its shape: plain values are
 * converted directly, and records are formatted as a ratio or a range.
 */
import { type LabObservation } from '@zelto/wire/labResults'
import { type LabValue } from './LabPanel'

type LabRange = NonNullable<LabObservation['valueRange']>
type LabRatio = NonNullable<LabObservation['valueRatio']>

/**
 * One of the two keys is enough, so an incomplete ratio isn't taken for a range.
 */
const isRatio = (value: LabRange | LabRatio): value is LabRatio =>
  'numerator' in value || 'denominator' in value

/**
 * A missing side stays empty: a numerator of 1 alone gives "1:".
 */
const formatRatio = ({ numerator, denominator }: LabRatio) =>
  `${numerator?.value ?? ''}:${denominator?.value ?? ''}`

const formatRange = ({ low, high }: LabRange) => {
  // Comparing with undefined keeps a bound of 0: 0 and 5 give "0 - 5".
  if (low?.value === undefined) return high?.value === undefined ? '' : `<= ${high.value}`
  return high?.value === undefined ? `>= ${low.value}` : `${low.value} - ${high.value}`
}

/** Formats a value for the table: "5.9", "1 - 5", "1:64" or "true". Returns an empty text for a range without numbers. */
export const formatValue = (value: LabValue) => {
  if (typeof value !== 'object') return String(value)
  return isRatio(value) ? formatRatio(value) : formatRange(value)
}
