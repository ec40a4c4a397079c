import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { getBirthDateString, getFirstName, getGroupId, getLastName, getPlanName } from './readers'

/** What the insurer has on file differently, as the insurer writes it. */
export type Discrepancies = Partial<
  Record<'firstName' | 'lastName' | 'dateOfBirth' | 'plan' | 'groupId' | 'subscriberId', string>
>

const differs = (first: string, second: string) => first.toUpperCase() !== second.toUpperCase()

export const getDiscrepancies = (
  { contained }: EligibilityResponse,
  user: ApplicantUser | undefined,
  stored: Coverage | undefined,
): Discrepancies => {
  const found: Discrepancies = {}
  const add = (key: keyof Discrepancies, theirs: string | null | undefined, ours: string | undefined) => {
    if (theirs && differs(theirs, ours ?? '')) found[key] = theirs
  }
  for (const { patient, coverage } of contained ?? []) {
    add('firstName', getFirstName(patient), user?.firstName)
    add('lastName', getLastName(patient), user?.lastName)
    const birthDate = getBirthDateString(patient?.birthDate)
    if (birthDate && birthDate !== user?.dateOfBirth) found.dateOfBirth = birthDate

    const { plan, group } = coverage?.grouping ?? {}
    // Also if the insurer names none.
    if (plan && differs(plan.value ?? '', getPlanName(stored))) found.plan = plan.value ?? ''
    add('groupId', group?.value, getGroupId(stored))
    if (coverage?.grouping && stored?.subscriberId)
      add('subscriberId', coverage.subscriberId?.value, stored.subscriberId.value ?? '')
  }
  return found
}
