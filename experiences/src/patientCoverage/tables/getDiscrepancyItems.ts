import { type Coverage, type EligibilityResponse, type Patient } from '@zelto/wire/insurance'
import { getBirthDateString, getFirstName, getLastName } from '../readers/patientReaders'

type Value = string | null | undefined

/** Values that are missing in the response don't count as different. */
const isDifferent = (insurerValue: Value, storedValue: Value) =>
  !!insurerValue && insurerValue.toLowerCase() !== (storedValue ?? '').toLowerCase()

/** Lists the values in the insurer's response that differ from the stored patient and coverage, whatever their case. */
export const getDiscrepancyItems = (
  response: EligibilityResponse | undefined,
  patient: Patient | undefined,
  coverage: Coverage | undefined,
) => {
  const comparisons = (response?.contained ?? []).flatMap(
    ({ patient: theirPatient, coverage: theirCoverage }): [name: string, insurer: Value, stored: Value][] => {
      const theirGrouping = theirCoverage?.grouping
      // The member id is only compared if the response also has a `grouping`, the record with the plan and the group.
      const theirMemberId = theirGrouping && theirCoverage?.subscriberId?.value
      return [
        ['first name', getFirstName(theirPatient), getFirstName(patient)],
        ['last name', getLastName(theirPatient), getLastName(patient)],
        ['birth date', getBirthDateString(theirPatient?.birthDate), getBirthDateString(patient?.birthDate)],
        ['plan name', theirGrouping?.plan?.value, coverage?.grouping?.plan?.value],
        ['group id', theirGrouping?.group?.value, coverage?.grouping?.group?.value],
        ['member id', theirMemberId, coverage?.subscriberId?.value],
      ]
    },
  )
  return comparisons
    .filter(([, insurerValue, storedValue]) => isDifferent(insurerValue, storedValue))
    .map(([name, insurerValue]) => ({ label: `Eligibility check ${name}: `, value: insurerValue }))
}
