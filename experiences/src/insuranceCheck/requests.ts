import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type Reference } from '@zelto/wire/insurance'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { isAfterApplication, type Place } from './places'
import { getGroupId, getMemberId, getPlanName } from './readers'

const wrap = (value: string) => ({ value })

/** For PATCH /users/self: who was entered. Only the second form asks for that. */
export const enteredUser = ({
  firstName,
  lastName,
  dateOfBirth,
  gender,
  sexAtBirth,
}: Partial<EntryValues>): ApplicantUser | undefined =>
  firstName && lastName && dateOfBirth ? { firstName, lastName, dateOfBirth, gender, sexAtBirth } : undefined

/** For PATCH /users/self: whom the insurer has on file, as far as that differs. */
export const correctedUser = ({
  firstName,
  lastName,
  dateOfBirth,
}: Discrepancies): ApplicantUser | undefined =>
  firstName || lastName || dateOfBirth
    ? { ...(firstName && { firstName }), ...(lastName && { lastName }), ...(dateOfBirth && { dateOfBirth }) }
    : undefined

const subscriberOf = (zeltoId: string) => ({ uri: wrap(`Patient/${zeltoId}`) })

/** An insurer without an organization is only a name. */
export const payorOf = (plan: string, organizationId: string | undefined): Reference => ({
  display: wrap(plan),
  ...(organizationId && { uri: wrap(`Organization/${organizationId}`) }),
})

/** For PATCH /coverage: the stored record with what was entered. Without another payor, that of the record stays. */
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
 * The stored record with what the insurer has on file. Gives nothing if that doesn't differ, or if the record names no plan and
 * no group: then there is nothing to correct.
 */
export const correctedCoverage = (
  stored: Coverage,
  { groupId, plan, subscriberId }: Discrepancies,
  zeltoId: string,
): Coverage | undefined => {
  if (!stored.grouping || !(groupId || plan || subscriberId)) return undefined
  const group = groupId || getGroupId(stored)
  return {
    ...stored,
    grouping: { ...(group && { group: wrap(group) }), plan: wrap(plan || getPlanName(stored)) },
    subscriberId: wrap(subscriberId || getMemberId(stored)),
    subscriber: subscriberOf(zeltoId),
  }
}

const formOf = (fields: Record<string, string | File | undefined | null>) => {
  const form = new FormData()
  for (const [name, value] of Object.entries(fields)) if (value) form.append(name, value)
  return form
}

/** For POST /coverage. */
export const newCoverage = (
  { plan, groupId, subscriberId }: CoverageValues,
  organizationId: string | undefined,
) => formOf({ member_id: subscriberId, plan_name: plan, group_id: groupId, organization_id: organizationId })

/** For POST /document_reference. */
export const cardImages = (front: File, back: File | undefined, { id }: Coverage) =>
  formOf({ front, back, coverage_id: id?.value })

/**
 * For PATCH /applicant_tasks/rovivi_history, since the consent is part of the health history. Once the person has applied, the
 * health history is complete, and stays so.
 */
export const consent = (place: Place | undefined) => ({
  aob_accepted: true,
  ...(!isAfterApplication(place) && { is_complete: false }),
})
