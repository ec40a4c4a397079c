import { type LabValue } from './LabPanel'

/** How a value is written: "5.9", "1 - 5", "1:64", "true". A record that lacks its numbers gives an empty text. */
export const valueText = (value: LabValue) => {
  if (typeof value !== 'object') return String(value)
  if ('numerator' in value || 'denominator' in value)
    return `${value.numerator?.value ?? ''}:${value.denominator?.value ?? ''}`
  const range = value as { low?: { value?: number }; high?: { value?: number } }
  const low = range.low?.value
  const high = range.high?.value
  if (high === undefined) return low === undefined ? '' : `>= ${low}`
  return low === undefined ? `<= ${high}` : `${low} - ${high}`
}
