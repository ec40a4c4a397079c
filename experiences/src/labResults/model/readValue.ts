import { isEmpty } from '@zelto/utils/values'
import { type LabObservation } from '@zelto/wire/labResults'
import { type LabValue } from './LabPanel'

/** Where a record may have its value. If it has several, the last one of this list counts. */
export const SUPPORTED_VALUE_TYPES = [
  'valueString',
  'valueQuantity',
  'valueRange',
  'valueRatio',
  'valueBoolean',
] as const

/**
 * What was measured of one analyte. A field that is there may still have no value: an empty text, a quantity without its
 * number, or `false`, of which nobody knows whether it is a negative result or just wasn't filled in.
 */
export const readValue = (analyte: LabObservation): { value?: LabValue; unit?: string } => {
  const { valueQuantity } = analyte
  const type = SUPPORTED_VALUE_TYPES.findLast(each =>
    each === 'valueQuantity' ? !isEmpty(valueQuantity?.value) : analyte[each],
  )
  if (!type) return {}
  if (type === 'valueQuantity') return { value: valueQuantity?.value, unit: valueQuantity?.unit }
  const value = analyte[type]
  return { value, unit: (value as { unit?: string }).unit }
}
