import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type Reference } from '@zelto/wire/insurance'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { isAfterApplication, type Place } from './places'
import { getGroupId, getMemberId, getPlanName } from './readers'

// The bodies of the requests with which the insurance check saves something.

/** For PATCH /users/self: the person of a submitted form. Undefined for the first form, which doesn't ask for the person. */
export const enteredUser = ({
  firstName,
  lastName,
  dateOfBirth,
  gender,
  sexAtBirth,
}: Partial<EntryValues>): ApplicantUser | undefined =>
  firstName && lastName && dateOfBirth ? { firstName, lastName, dateOfBirth, gender, sexAtBirth } : undefined

/** For PATCH /users/self: the insurer's data of the person. Undefined if they don't differ from the applicant's. */
export const correctedUser = ({
  firstName,
  lastName,
  dateOfBirth,
}: Discrepancies): ApplicantUser | undefined =>
  firstName || lastName || dateOfBirth
    ? { ...(firstName && { firstName }), ...(lastName && { lastName }), ...(dateOfBirth && { dateOfBirth }) }
    : undefined

/** In insurance records, each value is a record of its own. */
const wrap = (value: string) => ({ value })

const subscriberOf = (zeltoId: string) => ({ uri: wrap(`Patient/${zeltoId}`) })

/** The payor is the insurer's organization in the programme's records. Without an organization id, it is only a name. */
export const payorOf = (plan: string, organizationId: string | undefined): Reference => ({
  display: wrap(plan),
  ...(organizationId && { uri: wrap(`Organization/${organizationId}`) }),
})

/**
 * The payor to save for the plan that was entered. Undefined if the stored one stays: staff may have chosen another
 * organization for the same plan.
 */
export const changedPayor = (stored: Coverage, plan: string, organizationId: string | undefined) => {
  const hasOrganization = !!stored.payor?.[0]?.uri?.value
  const isSamePlan = plan === getPlanName(stored)
  return isSamePlan && hasOrganization ? undefined : payorOf(plan, organizationId)
}

/** For PATCH /coverage: the stored coverage with the values of a submitted form. Without a `payor`, the stored one stays. */
export const enteredCoverage = (
  stored: Coverage,
  { plan, groupId, subscriberId }: CoverageValues,
  { zeltoId, payor }: { zeltoId: string; payor?: Reference },
): Coverage => ({
  ...stored,
  grouping: { group: wrap(groupId), plan: wrap(plan) },
  subscriberId: wrap(subscriberId),
  subscriber: subscriberOf(zeltoId),
  ...(payor && { payor: [payor] }),
})

/**
 * For PATCH /coverage: the stored coverage with the insurer's data. Undefined if there is nothing to save: the data don't
 * differ, or the stored coverage is incomplete. A complete one has a `grouping`, the record for the plan and the group.
 */
export const correctedCoverage = (
  stored: Coverage,
  { groupId, plan, subscriberId }: Discrepancies,
  zeltoId: string,
): Coverage | undefined => {
  const hasCorrections = !!(groupId || plan || subscriberId)
  if (!stored.grouping || !hasCorrections) return undefined

  const group = groupId || getGroupId(stored)
  return {
    ...stored,
    grouping: { ...(group && { group: wrap(group) }), plan: wrap(plan || getPlanName(stored)) },
    subscriberId: wrap(subscriberId || getMemberId(stored)),
    subscriber: subscriberOf(zeltoId),
  }
}

/** Form data without the fields that are empty. */
const formDataOf = (fields: Record<string, string | File | undefined | null>) => {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value)
  return form
}

/** For POST /coverage: the values of a submitted form, if there is no coverage yet. */
export const newCoverage = (
  { plan, groupId, subscriberId }: CoverageValues,
  organizationId: string | undefined,
) =>
  formDataOf({
    member_id: subscriberId,
    plan_name: plan,
    group_id: groupId,
    organization_id: organizationId,
  })

/** For POST /document_reference: photos of the insurance card. */
export const cardImages = (front: File, back: File | undefined, { id }: Coverage) =>
  formDataOf({ front, back, coverage_id: id?.value })

/**
 * For PATCH /applicant_tasks/rovivi_history: the consent that the insurance may pay the programme. The record is the health
 * history, which is a part of the application. After the application it must stay complete, so `is_complete` is left out.
 */
export const consentBody = (place: Place | undefined) => ({
  aob_accepted: true,
  ...(!isAfterApplication(place) && { is_complete: false }),
})
