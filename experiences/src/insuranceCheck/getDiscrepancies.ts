import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { readDay } from '../insurance/readDay'
import { getFirstName, getGroupId, getLastName, getPlanName } from './readers'

/** What the insurer has on file differently, as the insurer writes it. */
export type Discrepancies = Partial<
  Record<'firstName' | 'lastName' | 'dateOfBirth' | 'plan' | 'groupId' | 'subscriberId', string>
>

const differs = (first: string, second: string) => first.toUpperCase() !== second.toUpperCase()

/** Compares an insurer's response with the applicant and the stored coverage. Capitals don't count. */
export const getDiscrepancies = (
  { contained }: EligibilityResponse,
  user: ApplicantUser | undefined,
  stored: Coverage | undefined,
): Discrepancies => {
  const found: Discrepancies = {}
  /** Leaves out what the insurer doesn't tell. */
  const compare = (
    key: keyof Discrepancies,
    insurers: string | null | undefined,
    ours: string | undefined,
  ) => {
    if (insurers && differs(insurers, ours ?? '')) found[key] = insurers
  }
  for (const { patient, coverage } of contained ?? []) {
    compare('firstName', getFirstName(patient), user?.firstName)
    compare('lastName', getLastName(patient), user?.lastName)
    const birthDate = readDay(patient?.birthDate)
    if (birthDate && birthDate !== user?.dateOfBirth) found.dateOfBirth = birthDate

    const { plan, group } = coverage?.grouping ?? {}
    // An empty plan takes the place of one that an earlier record has named. It is neither shown nor stored.
    if (plan && differs(plan.value ?? '', getPlanName(stored))) found.plan = plan.value ?? ''
    compare('groupId', group?.value, getGroupId(stored))
    if (coverage?.grouping && stored?.subscriberId)
      compare('subscriberId', coverage.subscriberId?.value, stored.subscriberId.value ?? '')
  }
  return found
}
