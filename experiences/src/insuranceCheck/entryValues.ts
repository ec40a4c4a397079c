import { isEmpty } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { getGroupId, getMemberId, getPlanName } from './readers'

/** What the first form asks for. */
export interface CoverageValues {
  plan: string
  subscriberId: string
  groupId: string
  /** The consent that the insurance may pay the programme ("Assignment of Benefit"). Not everybody is asked for it. */
  aobAccepted?: boolean
}

type Identity = Pick<ApplicantUser, 'firstName' | 'lastName' | 'dateOfBirth' | 'gender' | 'sexAtBirth'>

/** The second form also asks who the insured person is. */
export type EntryValues = CoverageValues & Identity

/** The values of a stored coverage, as the forms have them. */
export const coverageValues = (coverage: Coverage): CoverageValues => ({
  plan: getPlanName(coverage),
  groupId: getGroupId(coverage),
  subscriberId: getMemberId(coverage),
})

interface Start {
  coverage: Coverage
  insurerOptions: string[]
  /** Proposed to people without a coverage, if there are no insurers to choose from. */
  planName?: string
  aobAccepted?: boolean
}

/** With what the first form begins. */
export const startingCoverage = ({
  coverage,
  insurerOptions,
  planName,
  aobAccepted,
}: Start): CoverageValues => {
  const values = { ...coverageValues(coverage), aobAccepted }
  return planName && isEmpty(coverage) && !insurerOptions.length ? { ...values, plan: planName } : values
}

/** With what the second form begins. */
export const startingEntry = (
  { firstName, lastName, dateOfBirth, gender, sexAtBirth }: ApplicantUser,
  coverage: Coverage,
): EntryValues => ({ ...coverageValues(coverage), firstName, lastName, dateOfBirth, gender, sexAtBirth })
