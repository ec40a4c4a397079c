import { isEmpty } from '@zelto/utils/values'
import { type LabCode, type LabObservation } from '@zelto/wire/labResults'
import { formatValue } from './formatValue'
import { type LabValue } from './LabPanel'

/** The fields in which a FHIR observation may have its value. If several are filled in, the last one of this list counts. */
export const SUPPORTED_VALUE_TYPES = [
  'valueCodeableConcept',
  'valueString',
  'valueQuantity',
  'valueRange',
  'valueRatio',
  'valueBoolean',
] as const

/** Returns the words of a FHIR code, or an empty text if it only has the code itself. */
export const wordsOf = (code: LabCode | null | undefined) =>
  code?.text || code?.coding?.find(({ display }) => display)?.display || ''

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
  if (type === 'valueQuantity') {
    const { comparator, value, unit, code } = valueQuantity!
    // "1" is the code for values that have no unit.
    const unitCode = code === '1' ? undefined : code
    return { value: comparator ? `${comparator}${value}` : value, unit: unit || unitCode }
  }
  if (type === 'valueCodeableConcept') return { value: wordsOf(analyte[type]) || undefined }
  const value = analyte[type]
  return { value, unit: (value as { unit?: string }).unit }
}

/** Whether there is anything to read in the cell of an analyte. */
export const hasValue = (analyte: LabObservation) => {
  const { value } = readValue(analyte)
  return value !== undefined && !!formatValue(value).trim()
}
