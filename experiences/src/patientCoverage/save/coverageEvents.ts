import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { getBirthDateString, getFirstName, getLastName } from '../coverageReaders'
import { type CoverageValues } from '../form/coverageValues'
import { type CoverageChange } from './changes'

/** The events to report for the changes that were made. They say what was changed, but never to what. */
const named = (changes: Record<string, boolean>) =>
  Object.entries(changes).flatMap(([what, hasChanged]) =>
    hasChanged ? [`Patient Coverage: User updated ${what}`] : [],
  )

type Value = string | null | undefined

/** Whatever is missing is the same: null, or no field at all. */
const differ = (stored: Value, written: Value) => (stored ?? undefined) !== (written ?? undefined)

export const patientEvents = (patient: Patient, values: CoverageValues) =>
  named({
    'first name': differ(getFirstName(patient), values.firstName),
    'last name': differ(getLastName(patient), values.lastName),
    DOB: differ(getBirthDateString(patient.birthDate), values.birthDateString),
    gender: differ(patient.gender?.value?.toString(), values.genderString),
  })

export const coverageEvents = (coverage: Coverage, written: CoverageChange) =>
  named({
    'member id': differ(coverage.subscriberId?.value, written.subscriberId.value),
    'group id': differ(coverage.grouping?.group?.value, written.grouping.group?.value),
    'insurance name': differ(coverage.grouping?.plan?.value, written.grouping.plan?.value),
    'payor id': differ(coverage.payor?.[0]?.uri?.value, written.payor?.[0]?.uri?.value),
  })
