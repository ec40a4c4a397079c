import { mergeVersions, type Versions, versionsOf } from '@zelto/utils/merge'
import { trimTexts } from '@zelto/utils/texts'
import { type Coverage, type Patient } from '@zelto/wire/insurance'
import { NO_CARRIER } from '../readers/carrierOptions'
import { getCoverageOrganization, getEligibilityExclusion } from '../readers/coverageReaders'
import { getBirthDateString, getFirstName, getLastName } from '../readers/patientReaders'

/** The values of the coverage form. A text that isn't stored yet is empty. */
export interface CoverageValues {
  firstName: string
  lastName: string
  /** The code of the gender as a string: "1" is male, "2" female, "3" other. */
  genderString: string
  /** MM/DD/YYYY */
  birthDateString: string
  /** Why the insurer isn't asked about the coverage, or "None" if it is asked. */
  eligibilityExclusion: string
  /** The id of the insurer's organization, or `NO_CARRIER` if none is stored. */
  payerOrganization: string
  /** The name of the insurer. */
  payerDisplay: string
  /** The member id. */
  subscriberId: { value: string }
  grouping: { group: { value: string }; plan: { value: string } }
}

/** A stored reference to an organization is this prefix and the id. */
export const ORGANIZATION_PREFIX = 'Organization/'

/** Returns the id of the chosen insurer's organization, if there is one. */
export const organizationIdOf = ({ payerOrganization }: CoverageValues) =>
  payerOrganization && payerOrganization !== NO_CARRIER ? payerOrganization : undefined

interface StoredRecords {
  patient?: Patient
  coverage?: Pick<Coverage, 'subscriberId' | 'grouping' | 'payor' | 'type'>
}

/**
 * Returns the form's values for stored records. Either record may be missing: its values are then empty. Blanks around the texts are removed, as they are
 * from what staff type. Otherwise a stored blank would look like a change by staff.
 */
export const valuesOf = ({ patient, coverage }: StoredRecords): CoverageValues => {
  const organization = getCoverageOrganization(coverage)
  const payerName = (organization ?? coverage?.payor?.[0])?.display?.value
  const planName = coverage?.grouping?.plan?.value ?? ''
  return trimTexts({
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
  })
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
