import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type ContainedRecord, type Coverage, type EligibilityResponse } from '@zelto/wire/insurance'
import { isSomebodyElse } from '../insurance/isSomebodyElse'
import { readDay } from '../insurance/readDay'
import { toComparableMemberId } from '../insurance/toComparableMemberId'
import { getFirstName, getGroupId, getLastName, getMemberId, getPlanName } from './readers'
import { hasSameMemberId } from './responseReaders'

const FIELDS = ['firstName', 'lastName', 'dateOfBirth', 'plan', 'groupId', 'subscriberId'] as const

/** What can be compared. A missing field isn't compared. */
type ComparedData = Partial<Record<(typeof FIELDS)[number], string>>

/** The insurer's data, as far as they differ from the applicant's. */
export type Discrepancies = ComparedData

const isSameText = (first: string, second: string) => first.toUpperCase() === second.toUpperCase()

/** The data in one record of an insurer's response. Values that the insurer leaves empty are missing. */
const insurersData = ({ patient, coverage }: ContainedRecord): ComparedData => {
  const grouping = coverage?.grouping
  return {
    firstName: getFirstName(patient) || undefined,
    lastName: getLastName(patient) || undefined,
    dateOfBirth: readDay(patient?.birthDate),
    // An empty plan counts: the insurer then suggests no plan, whatever an earlier record of the response says.
    plan: grouping?.plan ? getPlanName(coverage) : undefined,
    groupId: getGroupId(coverage) || undefined,
    // Only a record with a `grouping`, which contains the plan and the group, describes a whole coverage. In others, the
    // member id doesn't count.
    subscriberId: (grouping && getMemberId(coverage)) || undefined,
  }
}

/**
 * Compares the data in an insurer's response with those of the applicant. Capitals don't matter. If the response has several
 * records, the last difference counts. Records of another person don't count, nor do further insurances beside the stored one.
 */
export const getDiscrepancies = (
  response: EligibilityResponse,
  user: ApplicantUser | undefined,
  storedCoverage: Coverage | undefined,
): Discrepancies => {
  const applicantsData: ComparedData = {
    firstName: user?.firstName ?? '',
    lastName: user?.lastName ?? '',
    dateOfBirth: user?.dateOfBirth ?? '',
    plan: getPlanName(storedCoverage),
    groupId: getGroupId(storedCoverage),
    // Without a stored member id, there is none to correct.
    subscriberId: storedCoverage?.subscriberId ? getMemberId(storedCoverage) : undefined,
  }

  const hasStoredInsurance = hasSameMemberId(response, storedCoverage ?? {})
  const isOtherInsurance = ({ subscriberId }: ComparedData) =>
    !!subscriberId && toComparableMemberId(subscriberId) !== toComparableMemberId(applicantsData.subscriberId)

  const discrepancies: Discrepancies = {}
  for (const record of response.contained ?? []) {
    const recordData = insurersData(record)
    if (isSomebodyElse(recordData, applicantsData)) continue
    if (hasStoredInsurance && isOtherInsurance(recordData)) continue
    for (const field of FIELDS) {
      const insurersValue = recordData[field]
      const applicantsValue = applicantsData[field]
      if (insurersValue === undefined || applicantsValue === undefined) continue
      if (!isSameText(insurersValue, applicantsValue)) discrepancies[field] = insurersValue
    }
  }
  return discrepancies
}
