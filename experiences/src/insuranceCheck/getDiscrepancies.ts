import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { readDay } from '../insurance/readDay'
import { getFirstName, getGroupId, getLastName, getMemberId, getPlanName } from './readers'

/** The insurer's data, as far as they differ from the applicant's. */
export type Discrepancies = Partial<
  Record<'firstName' | 'lastName' | 'dateOfBirth' | 'plan' | 'groupId' | 'subscriberId', string>
>

const isSameName = (first: string, second: string) => first.toUpperCase() === second.toUpperCase()

/**
 * Compares the data in an insurer's response with the applicant and the stored coverage. Capitals don't matter, and neither
 * do fields that the insurer leaves empty. If the response has several records, the last difference counts.
 */
export const getDiscrepancies = (
  { contained }: EligibilityResponse,
  user: ApplicantUser | undefined,
  storedCoverage: Coverage | undefined,
): Discrepancies => {
  const discrepancies: Discrepancies = {}
  const compare = (
    key: keyof Discrepancies,
    insurersValue: string | null | undefined,
    ownValue: string | undefined,
  ) => {
    if (insurersValue && !isSameName(insurersValue, ownValue ?? '')) discrepancies[key] = insurersValue
  }

  for (const { patient, coverage } of contained ?? []) {
    compare('firstName', getFirstName(patient), user?.firstName)
    compare('lastName', getLastName(patient), user?.lastName)
    compare('dateOfBirth', readDay(patient?.birthDate), user?.dateOfBirth)

    const { plan, group } = coverage?.grouping ?? {}
    compare('groupId', group?.value, getGroupId(storedCoverage))
    // An empty plan is recorded, too: it removes the difference of an earlier record. Screens and saves ignore the empty
    // text.
    if (plan && !isSameName(plan.value ?? '', getPlanName(storedCoverage)))
      discrepancies.plan = plan.value ?? ''
    if (coverage?.grouping && storedCoverage?.subscriberId)
      compare('subscriberId', coverage.subscriberId?.value, getMemberId(storedCoverage))
  }
  return discrepancies
}
