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

/** For what a laboratory gives as a bound: ">90" lies outside if what it can't tell apart does. */
export const isStringValueOutsideRefRange = (
  low: number | undefined,
  high: number | undefined,
  text: string,
) => {
  const number = Number.parseFloat(text.replace(/^[<>\s]+/, ''))
  if (Number.isNaN(number)) return false
  if (text.includes('>') && high) return number >= high
  return !!low && text.includes('<') && number <= low
}

/** A bound of 0 is none, and a value of 0 is never outside. */
export const isOutsideRefRange = (value: LabValue | undefined, range: ReferenceRange | undefined) => {
  if (!range || !value || (typeof value !== 'number' && typeof value !== 'string')) return false
  const low = range.low?.value
  const high = range.high?.value
  const number = readNumber(String(value))
  if (number === undefined) return isStringValueOutsideRefRange(low, high, String(value))
  return (!!low && number < low) || (!!high && number > high)
}
