import { type HumanName, type Instant } from '@zelto/wire/insurance'
import { readDay } from '../../insurance/readDay'

// Functions that read the record of a patient.

/** The codes for the `use` of a name: the one by which a patient is called, and the one in their documents. */
export const USUAL_USE = 1
export const OFFICIAL_USE = 2

type PersonWithNames = { name?: HumanName[] | null } | null | undefined

const findOfficialName = (patient: PersonWithNames) =>
  patient?.name?.find(({ use }) => use?.value === OFFICIAL_USE)

/** Returns the first given name in the patient's documents. */
export const getFirstName = (patient: PersonWithNames) =>
  findOfficialName(patient)?.given?.[0]?.value ?? undefined

/** Returns the family name in the patient's documents. */
export const getLastName = (patient: PersonWithNames) => findOfficialName(patient)?.family?.value ?? undefined

/** Returns a birth date as MM/DD/YYYY, in the same way in all time zones. */
export const getBirthDateString = (birthDate: Instant | null | undefined) => {
  const [year, month, day] = readDay(birthDate)?.split('-') ?? []
  return year && `${month}/${day}/${year}`
}
