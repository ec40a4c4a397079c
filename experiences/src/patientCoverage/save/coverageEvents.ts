/*
 * Compares stored records with what a save sends, and returns a text for each field that differs.
 * The patient is compared with the form's values, the coverage with the finished update.
 */
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { type CoverageValues } from '../form/coverageValues'
import { getBirthDateString, getFirstName, getLastName } from '../readers/patientReaders'
import { type CoverageUpdate } from './coverageUpdate'

// Analytics events for the fields that staff have changed. They name the field, but never its value.

const eventsFor = (changes: Record<string, boolean>) =>
  Object.entries(changes).flatMap(([fieldName, isChanged]) =>
    isChanged ? [`Patient Coverage: User updated ${fieldName}`] : [],
  )

type Value = string | null | undefined

/** Null and undefined both mean that there is no value. */
const isDifferent = (stored: Value, sent: Value) => (stored ?? undefined) !== (sent ?? undefined)

export const patientEvents = (patient: Patient, values: CoverageValues) =>
  eventsFor({
    'first name': isDifferent(getFirstName(patient), values.firstName),
    'last name': isDifferent(getLastName(patient), values.lastName),
    DOB: isDifferent(getBirthDateString(patient.birthDate), values.birthDateString),
    gender: isDifferent(patient.gender?.value?.toString(), values.genderString),
  })

/**
 * Takes the update rather than the form's values, because the update keeps an unchanged text as it
 * is stored. For a group of null the form has an empty text, which would count as a change, but
 * the update has null again and causes no event.
 */
export const coverageEvents = (coverage: Coverage, update: CoverageUpdate) =>
  eventsFor({
    'member id': isDifferent(coverage.subscriberId?.value, update.subscriberId.value),
    'group id': isDifferent(coverage.grouping?.group?.value, update.grouping.group?.value),
    'insurance name': isDifferent(coverage.grouping?.plan?.value, update.grouping.plan?.value),
    'payor id': isDifferent(coverage.payor?.[0]?.uri?.value, update.payor?.[0]?.uri?.value),
  })
