import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { get } from 'react-hook-form'
import { type CoverageValues, type FIELDS, valuesOf } from '../form/coverageValues'
import { coverageChange } from './changes'

type Field = (typeof FIELDS)[number]

const PERSON: Field[] = ['firstName', 'lastName', 'genderString', 'birthDateString']
/** A new coverage gets no more than these as they were typed. */
const NEW_INSURANCE: Field[] = ['eligibilityExclusion', 'subscriberId.value', 'grouping.group.value']
const INSURANCE: Field[] = [...NEW_INSURANCE, 'payerOrganization', 'payerDisplay', 'grouping.plan.value']

const isSame = (fields: Field[], stored: CoverageValues, sent: CoverageValues) =>
  fields.every(field => get(stored, field) === get(sent, field))

const versionOf = (record: Patient | Coverage | undefined) => record?.meta?.versionId?.value

/** What the form shows once the change is stored: where an insurer has no name, that of the plan. */
const shownAfter = (before: Coverage, sent: CoverageValues) =>
  valuesOf(undefined, { ...before, ...coverageChange(before, sent, ''), period: undefined })

// Whether a change was stored whose answer didn't come: there is a new version of the record, with just what was sent.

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
