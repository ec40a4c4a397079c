import { type Coverage, type EligibilityResponse, type Patient } from '@zelto/wire/insurance'
import { getBirthDateString, getFirstName, getLastName } from '../coverageReaders'

type Value = string | null | undefined

/** What the insurer doesn't tell doesn't differ. */
const differs = (answered: Value, stored: Value) =>
  !!answered && answered.toLowerCase() !== (stored ?? '').toLowerCase()

/** What the insurer has on file differently from the patient and the coverage. */
export const getDiscrepancyItems = (
  response: EligibilityResponse | undefined,
  patient: Patient | undefined,
  coverage: Coverage | undefined,
) => {
  const compared = (response?.contained ?? []).flatMap(
    ({ patient: person, coverage: insurance }): [string, Value, Value][] => {
      const grouping = insurance?.grouping
      return [
        ['first name', getFirstName(person), getFirstName(patient)],
        ['last name', getLastName(person), getLastName(patient)],
        ['birth date', getBirthDateString(person?.birthDate), getBirthDateString(patient?.birthDate)],
        ['plan name', grouping?.plan?.value, coverage?.grouping?.plan?.value],
        ['group id', grouping?.group?.value, coverage?.grouping?.group?.value],
        // A member id alone, without a plan or a group, isn't compared.
        ['member id', grouping && insurance?.subscriberId?.value, coverage?.subscriberId?.value],
      ]
    },
  )
  return compared
    .filter(([, answered, stored]) => differs(answered, stored))
    .map(([what, answered]) => ({ label: `Eligibility check ${what}: `, value: answered }))
}
