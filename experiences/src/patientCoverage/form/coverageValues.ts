import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { get, set } from 'react-hook-form'
import {
  getBirthDateString,
  getCoverageOrganization,
  getEligibilityExclusion,
  getFirstName,
  getLastName,
  NO_CARRIER,
} from '../coverageReaders'

/** What staff can correct, as the form holds it. */
export interface CoverageValues {
  firstName: string
  lastName: string
  /** "2" */
  genderString: string
  /** "08/30/1966" */
  birthDateString: string
  eligibilityExclusion: string
  /** The id of an organization, or `NO_CARRIER`. */
  payerOrganization: string
  payerDisplay: string
  subscriberId: { value: string }
  grouping: { group: { value: string }; plan: { value: string } }
}

export const ORGANIZATION = 'Organization/'

export const valuesOf = (patient: Patient | undefined, coverage: Coverage | undefined): CoverageValues => {
  const payer = getCoverageOrganization(coverage)
  const plan = coverage?.grouping?.plan?.value ?? ''
  // An insurer without an organization has only this name, which differs from the plan once staff have corrected it.
  const name = (payer ?? coverage?.payor?.[0])?.display?.value
  return {
    firstName: getFirstName(patient) ?? '',
    lastName: getLastName(patient) ?? '',
    genderString: String(patient?.gender?.value ?? ''),
    birthDateString: getBirthDateString(patient?.birthDate) ?? '',
    eligibilityExclusion: getEligibilityExclusion(coverage) ?? '',
    payerOrganization: payer?.uri?.value?.replace(ORGANIZATION, '') ?? NO_CARRIER,
    payerDisplay: name || plan,
    subscriberId: { value: coverage?.subscriberId?.value ?? '' },
    grouping: { group: { value: coverage?.grouping?.group?.value ?? '' }, plan: { value: plan } },
  }
}

export const FIELDS = [
  'firstName',
  'lastName',
  'genderString',
  'birthDateString',
  'eligibilityExclusion',
  'payerOrganization',
  'payerDisplay',
  'subscriberId.value',
  'grouping.group.value',
  'grouping.plan.value',
] as const

/**
 * The values after the records were loaded again. A field that was changed `since` keeps its text; the others take what
 * was loaded, also if a colleague has changed it.
 */
export const mergeValues = (typed: CoverageValues, since: CoverageValues, loaded: CoverageValues) => {
  const merged = {}
  for (const field of FIELDS)
    set(merged, field, get(get(typed, field) === get(since, field) ? loaded : typed, field))
  return merged as CoverageValues
}
