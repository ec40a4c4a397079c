import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { getBirthDateString, getFirstName, getLastName } from '../coverageReaders'
import { type CoverageValues } from '../form/coverageValues'
import { type CoverageChange } from './changes'

/** The events to report for the changes that were made. They say what was changed, but never to what. */
const named = (changes: Record<string, boolean>) =>
  Object.entries(changes).flatMap(([what, hasChanged]) =>
    hasChanged ? [`Patient Coverage: User updated ${what}`] : [],
  )

export const patientEvents = (patient: Patient, values: CoverageValues) =>
  named({
    'first name': getFirstName(patient) !== values.firstName,
    'last name': getLastName(patient) !== values.lastName,
    DOB: getBirthDateString(patient.birthDate) !== values.birthDateString,
    gender: String(patient.gender?.value) !== values.genderString,
  })

export const coverageEvents = (coverage: Coverage, written: CoverageChange) =>
  named({
    'member id': coverage.subscriberId?.value !== written.subscriberId.value,
    'group id': coverage.grouping?.group?.value !== written.grouping.group?.value,
    'insurance name': coverage.grouping?.plan?.value !== written.grouping.plan?.value,
    'payor id':
      (coverage.payor?.[0]?.uri?.value ?? undefined) !== (written.payor?.[0]?.uri?.value ?? undefined),
  })
