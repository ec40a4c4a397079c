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

type OptionalText = string | null | undefined

/**
 * Returns the sex that decides which range applies: the one assigned at birth or, if that isn't known, the gender. Returns
 * undefined if neither is known.
 */
export const getSexAtBirthOrGenderStrForPatient = (
  genderName: OptionalText,
  sexAssignedAtBirth: OptionalText,
) => SEXES[(sexAssignedAtBirth || genderName || '').toLowerCase()]

/**
 * Returns the range for the patient's sex. If there is none, or the sex is unknown or "Other", the general range applies.
 */
export const determineRefRangeToUse = (
  referenceRange: ReferenceRange | undefined,
  specificReferenceRanges: SpecificReferenceRange[] | undefined,
  sex: string | undefined,
): ReferenceRange | undefined => {
  const rangeForSex = specificReferenceRanges?.find(
    // Always "Male" or "Female", and so never equal to an unknown sex.
    ({ characteristics }) => characteristics.sexAssignedAtBirthOrGender === sex,
  )
  return rangeForSex ?? referenceRange
}

/**
 * Whether a text such as ">90" lies outside the range. A laboratory writes it if its method can't measure more than 90. The
 * real value is above 90, so it is outside if the range ends at 90 or below.
 */
export const isStringValueOutsideRefRange = (low: number, high: number, text: string) => {
  const limit = Number.parseFloat(text.replace(/^[<>=\s]+/, ''))
  if (Number.isNaN(limit)) return false
  if (text.includes('>')) return limit >= high
  return text.includes('<') && limit <= low
}

/** Turns "1,234" into "1234", which `Number` can read. */
const removeThousandsSeparators = (text: string) => text.replace(/(\d),(?=\d{3}\b)/g, '$1')

/**
 * Whether a value lies outside the range, and is marked in the table. Values that aren't a single number, such as "1:64",
 * never are.
 */
export const isOutsideRefRange = (value: LabValue | undefined, range: ReferenceRange | undefined) => {
  if (!range || (typeof value !== 'number' && typeof value !== 'string')) return false
  // A lower bound of 0 counts as none: a negative value isn't a real measurement, so it says nothing about the patient.
  const low = range.low?.value || -Infinity
  const high = range.high?.value ?? Infinity
  const text = removeThousandsSeparators(String(value))
  const number = readNumber(text)
  if (number === undefined) return isStringValueOutsideRefRange(low, high, text)
  return number < low || number > high
}
