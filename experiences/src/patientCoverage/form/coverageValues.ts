import { mergeVersions, type Versions, versionsOf } from '@zelto/utils/merge'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import {
  getBirthDateString,
  getCoverageOrganization,
  getEligibilityExclusion,
  getFirstName,
  getLastName,
  NO_CARRIER,
} from '../coverageReaders'

/** The values of the coverage form. Missing ones are empty strings. */
export interface CoverageValues {
  firstName: string
  lastName: string
  /** The code of the gender as a string: "1" is male, "2" female, "3" other. */
  genderString: string
  /** MM/DD/YYYY */
  birthDateString: string
  /** Why the insurer isn't asked about the coverage, or "None". */
  eligibilityExclusion: string
  /** The id of the insurer's organization, or `NO_CARRIER`. */
  payerOrganization: string
  /** The name of the insurer. */
  payerDisplay: string
  /** The member id. */
  subscriberId: { value: string }
  grouping: { group: { value: string }; plan: { value: string } }
}

/** Stands before the id in a stored reference to an organization. */
export const ORGANIZATION_PREFIX = 'Organization/'

/** Returns the id of the chosen insurer's organization, if there is one. */
export const organizationIdOf = ({ payerOrganization }: CoverageValues) =>
  payerOrganization && payerOrganization !== NO_CARRIER ? payerOrganization : undefined

/** Returns the form's values for stored records. Either record may be missing. */
export const valuesOf = (
  patient: Patient | undefined,
  coverage: Pick<Coverage, 'subscriberId' | 'grouping' | 'payor' | 'type'> | undefined,
): CoverageValues => {
  const organization = getCoverageOrganization(coverage)
  const payerName = (organization ?? coverage?.payor?.[0])?.display?.value
  const planName = coverage?.grouping?.plan?.value ?? ''
  return {
    firstName: getFirstName(patient) ?? '',
    lastName: getLastName(patient) ?? '',
    genderString: String(patient?.gender?.value ?? ''),
    birthDateString: getBirthDateString(patient?.birthDate) ?? '',
    eligibilityExclusion: getEligibilityExclusion(coverage) ?? '',
    payerOrganization: organization?.uri?.value?.replace(ORGANIZATION_PREFIX, '') ?? NO_CARRIER,
    // Without a name of its own, the insurer is shown by the name of the plan.
    payerDisplay: payerName || planName,
    subscriberId: { value: coverage?.subscriberId?.value ?? '' },
    grouping: { group: { value: coverage?.grouping?.group?.value ?? '' }, plan: { value: planName } },
  }
}

/**
 * Merges the form with the records that are stored now, text by text. A text that staff have changed stays, even if a
 * colleague has changed it, too. All others get the stored text.
 */
export const mergeCoverage = <Part>(versions: Versions<Part>): Part => {
  const { theirs } = versions
  if (typeof theirs !== 'object' || theirs === null) return mergeVersions(versions)

  const keys = Object.keys(theirs) as (keyof Part)[]
  const mergedEntries = keys.map(key => [key, mergeCoverage(versionsOf(versions, part => part[key]))])
  return Object.fromEntries(mergedEntries) as Part
}
