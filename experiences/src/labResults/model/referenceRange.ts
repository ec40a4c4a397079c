import { readNumber } from '@zelto/components/questionnaire/answers'
import { type LabValue, type ReferenceRange, type SpecificReferenceRange } from './LabPanel'

const SEXES: Partial<Record<string, 'Male' | 'Female' | 'Other'>> = {
  m: 'Male',
  male: 'Male',
  f: 'Female',
  female: 'Female',
  o: 'Other',
  other: 'Other',
}

type Text = string | null | undefined

/** The sex that decides about ranges: the one assigned at birth, or else the gender. */
export const getSexAtBirthOrGenderStrForPatient = (genderName: Text, sexAssignedAtBirth: Text) =>
  SEXES[(sexAssignedAtBirth || genderName || '').toLowerCase()]

/** The range for the patient's sex, or else the general one. */
export const determineRefRangeToUse = (
  referenceRange: ReferenceRange | undefined,
  specificReferenceRanges: SpecificReferenceRange[] | undefined,
  sex: string | undefined,
): ReferenceRange | undefined =>
  specificReferenceRanges?.find(
    ({ characteristics }) => characteristics.sexAssignedAtBirthOrGender === sex,
  ) ?? referenceRange

/**
 * Whether a text such as ">90" lies outside. A laboratory writes so what is beyond the limits of its method: the value may be
 * anything above 90, so it is outside if the range ends at 90 or before.
 */
export const isStringValueOutsideRefRange = (low: number, high: number, text: string) => {
  const limit = Number.parseFloat(text.replace(/^[<>=\s]+/, ''))
  if (Number.isNaN(limit)) return false
  return text.includes('>') ? limit >= high : text.includes('<') && limit <= low
}

/** Whether a value is marked in the table. */
export const isOutsideRefRange = (value: LabValue | undefined, range: ReferenceRange | undefined) => {
  if (!range || (typeof value !== 'number' && typeof value !== 'string')) return false
  // Nothing that is measured lies below 0, so a range from 0 is open there.
  const low = range.low?.value || -Infinity
  const high = range.high?.value ?? Infinity
  const number = readNumber(String(value))
  if (number === undefined) return isStringValueOutsideRefRange(low, high, String(value))
  return number < low || number > high
}
