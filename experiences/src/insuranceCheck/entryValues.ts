import { isEmpty } from '@zelto/utils/values'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage } from '@zelto/wire/insurance'
import { getGroupId, getMemberId, getPlanName } from './readers'

/** What the first form asks for. */
export interface CoverageValues {
  plan: string
  subscriberId: string
  groupId: string
  /** Only asked of some applicants. */
  aobAccepted?: boolean
}

type Identity = Pick<ApplicantUser, 'firstName' | 'lastName' | 'dateOfBirth' | 'gender' | 'sexAtBirth'>

/** The second form also asks who the insured person is. */
export type EntryValues = CoverageValues & Identity

export const heldValues = (coverage: Coverage): CoverageValues => ({
  plan: getPlanName(coverage),
  groupId: getGroupId(coverage),
  subscriberId: getMemberId(coverage),
})

interface Known {
  coverage: Coverage
  insurerOptions: string[]
  /** Proposed to who has no coverage yet, if there is nothing to choose from. */
  planName?: string
  aobAccepted?: boolean
}

export const startingCoverage = ({
  coverage,
  insurerOptions,
  planName,
  aobAccepted,
}: Known): CoverageValues => {
  const values = { ...heldValues(coverage), aobAccepted }
  return planName && isEmpty(coverage) && !insurerOptions.length ? { ...values, plan: planName } : values
}

export const startingEntry = (
  { firstName, lastName, dateOfBirth, gender, sexAtBirth }: ApplicantUser,
  coverage: Coverage,
): EntryValues => ({ ...heldValues(coverage), firstName, lastName, dateOfBirth, gender, sexAtBirth })
