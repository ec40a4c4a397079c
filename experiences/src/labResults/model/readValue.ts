import { isEmpty } from '@zelto/utils/values'
import { type LabObservation } from '@zelto/wire/labResults'
import { type LabValue } from './LabPanel'

/** Of several values the one of the last kind counts. */
export const SUPPORTED_VALUE_TYPES = [
  'valueString',
  'valueQuantity',
  'valueRange',
  'valueRatio',
  'valueBoolean',
] as const

/** What was measured. A number comes with its unit; a text, a range or a ratio stands for itself. */
export const readValue = (observation: LabObservation): { value?: LabValue; unit?: string } => {
  const { valueQuantity } = observation
  const type = SUPPORTED_VALUE_TYPES.findLast(each =>
    // A quantity may come without its number.
    each === 'valueQuantity' ? !isEmpty(valueQuantity?.value) : observation[each],
  )
  return type === 'valueQuantity' ? { ...valueQuantity } : { value: type && observation[type] }
}
