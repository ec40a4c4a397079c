import { isEmpty } from '@zelto/utils/values'
import { type LabObservation } from '@zelto/wire/labResults'
import { type LabValue } from './LabPanel'

/** The fields in which a FHIR observation may have its value. If several are filled in, the last one of this list counts. */
export const SUPPORTED_VALUE_TYPES = [
  'valueString',
  'valueQuantity',
  'valueRange',
  'valueRatio',
  'valueBoolean',
] as const

/**
 * Returns the measured value of an analyte, or an empty object if it has none. An empty text and a quantity without a number
 * count as missing. So does `false`, since it may be a negative result as well as a field that nobody has filled in.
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
