import { isEmpty } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { getGroupId, getMemberId, getPlanName } from './readers'

/** The values of the first form, which asks for the insurance. */
export interface CoverageValues {
  plan: string
  /** The member id. */
  subscriberId: string
  groupId: string
  /**
   * The consent that the insurance may pay the programme ("Assignment of Benefit"). Only some applicants are asked for it.
   */
  aobAccepted?: boolean
}

type PersonValues = Pick<ApplicantUser, 'firstName' | 'lastName' | 'dateOfBirth' | 'gender' | 'sexAtBirth'>

/** The values of the second form, which asks for the insurance and the insured person. */
export type EntryValues = CoverageValues & PersonValues

/** A stored coverage as values of the forms. */
export const coverageValues = (coverage: Coverage): CoverageValues => ({
  plan: getPlanName(coverage),
  groupId: getGroupId(coverage),
  subscriberId: getMemberId(coverage),
})

interface FirstFormStart {
  coverage: Coverage
  /** The insurers to choose from. */
  insurerOptions: string[]
  /** A plan to propose to people who have no coverage. Ignored if there are `insurerOptions`. */
  planName?: string
  aobAccepted?: boolean
}

/** The values with which the first form starts. */
export const startingCoverage = ({
  coverage,
  insurerOptions,
  planName,
  aobAccepted,
}: FirstFormStart): CoverageValues => {
  const values = { ...coverageValues(coverage), aobAccepted }
  const isPlanProposed = planName && isEmpty(coverage) && !insurerOptions.length
  return isPlanProposed ? { ...values, plan: planName } : values
}

/** The values with which the second form starts. */
export const startingEntry = (
  { firstName, lastName, dateOfBirth, gender, sexAtBirth }: ApplicantUser,
  coverage: Coverage,
): EntryValues => ({ ...coverageValues(coverage), firstName, lastName, dateOfBirth, gender, sexAtBirth })
