import { type ApplicantUser } from '@zelto/wire/enrollment'
import { type Coverage, type Reference } from '@zelto/wire/insurance'
import { FINAL_STEPS_LOCATION, type Location, STAND_ALONE_LOCATION } from './constants'
import { type CoverageValues, type EntryValues } from './entryValues'
import { type Discrepancies } from './getDiscrepancies'
import { getGroupId, getMemberId, getPlanName } from './readers'

const wrap = (value: string) => ({ value })

/** What PATCH /users/self takes over from the second form. The first one has no names. */
export const enteredUser = ({
  firstName,
  lastName,
  dateOfBirth,
  gender,
  sexAtBirth,
}: Partial<EntryValues>): ApplicantUser | undefined =>
  firstName && lastName && dateOfBirth ? { firstName, lastName, dateOfBirth, gender, sexAtBirth } : undefined

/** What it takes over from the insurer. */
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

/** The record for PATCH /coverage. Without a payor that of the held one stays. */
export const enteredCoverage = (
  held: Coverage,
  { plan, groupId, subscriberId }: CoverageValues,
  zeltoId: string,
  payor?: Reference,
): Coverage => ({
  ...held,
  grouping: { group: wrap(groupId), plan: wrap(plan) },
  subscriberId: wrap(subscriberId),
  subscriber: subscriberOf(zeltoId),
  ...(payor && { payor: [payor] }),
})

/** The record with what the insurer has on file. Nothing if there is nothing to take over. */
export const correctedCoverage = (
  held: Coverage,
  { groupId, plan, subscriberId }: Discrepancies,
  zeltoId: string,
): Coverage | undefined => {
  if (!held.grouping || !(groupId || plan || subscriberId)) return undefined
  const group = groupId || getGroupId(held)
  return {
    ...held,
    grouping: { ...(group && { group: wrap(group) }), plan: wrap(plan || getPlanName(held)) },
    subscriberId: wrap(subscriberId || getMemberId(held)),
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

/** The consent is part of the health history, which stays complete where the applicant is past it. */
export const consent = (epLocation: Location | undefined) => ({
  aob_accepted: true,
  ...(epLocation !== FINAL_STEPS_LOCATION && epLocation !== STAND_ALONE_LOCATION && { is_complete: false }),
})
