import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { get } from 'react-hook-form'
import { type CoverageValues, type FIELDS, valuesOf } from '../form/coverageValues'
import { coverageChange } from './changes'

type Field = (typeof FIELDS)[number]

const PERSON: Field[] = ['firstName', 'lastName', 'genderString', 'birthDateString']
/** The insurer isn't compared: a new coverage is sent with one name for it, from which the back end makes several fields. */
const NEW_INSURANCE: Field[] = ['eligibilityExclusion', 'subscriberId.value', 'grouping.group.value']
const INSURANCE: Field[] = [...NEW_INSURANCE, 'payerOrganization', 'payerDisplay', 'grouping.plan.value']

const isSame = (fields: Field[], stored: CoverageValues, sent: CoverageValues) =>
  fields.every(field => get(stored, field) === get(sent, field))

const versionOf = (record: Patient | Coverage | undefined) => record?.meta?.versionId?.value

/**
 * The form's values once a change is stored. They can differ from what was sent. For an insurer without a name, the form shows
 * the name of the plan. So a new name of the plan is then shown for the insurer, too.
 */
const shownAfter = (before: Coverage, sent: CoverageValues) => {
  const unshownPatientId = ''
  return valuesOf(undefined, coverageChange(before, sent, unshownPatientId))
}

// If the answer to a change gets lost, the record shows whether it was stored: there is a new version, with just what was
// sent.

export const isStoredPatient = (before: Patient, now: Patient, sent: CoverageValues) =>
  versionOf(before) !== versionOf(now) && isSame(PERSON, valuesOf(now, undefined), sent)

export const isStoredCoverage = (
  before: Coverage | undefined,
  now: Coverage | undefined,
  sent: CoverageValues,
) =>
  versionOf(before) !== versionOf(now) &&
  (before
    ? isSame(INSURANCE, valuesOf(undefined, now), shownAfter(before, sent))
    : isSame(NEW_INSURANCE, valuesOf(undefined, now), sent))
