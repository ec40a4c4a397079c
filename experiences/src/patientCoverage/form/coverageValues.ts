import { mergeVersions, type Versions, versionsOf } from '@zelto/utils/merge'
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

/** The parts of a coverage that the form shows. */
type ShownCoverage = Pick<Coverage, 'subscriberId' | 'grouping' | 'payor' | 'type'>

export const valuesOf = (
  patient: Patient | undefined,
  coverage: ShownCoverage | undefined,
): CoverageValues => {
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

/** What the form shows once the records were loaded again. Of what a colleague has changed, too, staff's own text stays. */
export const mergeCoverage = (versions: Versions<CoverageValues>) => {
  const merged = {}
  for (const field of FIELDS) {
    const valueOf = (values: CoverageValues) => get(values, field) as unknown
    set(merged, field, mergeVersions(versionsOf(versions, valueOf)))
  }
  return merged as CoverageValues
}
