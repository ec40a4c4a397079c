import { compact } from '@zelto/utils/collections'
import { type LabValue } from './LabPanel'

/** How a value is written: "5.9", "1 - 5", "1:64", "true". */
export const valueText = (value: LabValue) => {
  if (typeof value !== 'object') return String(value)
  if ('numerator' in value || 'denominator' in value)
    return `${value.numerator?.value ?? ''}:${value.denominator?.value ?? ''}`
  const { low, high } = value as { low?: { value?: number }; high?: { value?: number } }
  if (low && high) return `${low.value} - ${high.value}`
  return compact([low && `>= ${low.value}`, high && `<= ${high.value}`]).join('')
}
