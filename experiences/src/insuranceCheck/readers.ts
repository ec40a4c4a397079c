import { isEmpty } from '@zelto/utils/values'
import { type ContainedRecord, type Coverage } from '@zelto/wire/insurance'

// These functions read the values of insurance records, in which each value is wrapped into a record of its own.

type InsuranceData = Pick<Coverage, 'grouping' | 'subscriberId'> | null | undefined

// Forms start with the next three values, so a missing one is an empty text.
export const getPlanName = (coverage: InsuranceData) => coverage?.grouping?.plan?.value ?? ''
export const getGroupId = (coverage: InsuranceData) => coverage?.grouping?.group?.value ?? ''
export const getMemberId = (coverage: InsuranceData) => coverage?.subscriberId?.value ?? ''

/** Whether the portal has stored this coverage. People without an insurance have an empty record in its place. */
export const isStored = ({ id, meta }: Coverage) => !isEmpty(id) && !isEmpty(meta)

/** A person can have several names. This marks the legal one. */
const OFFICIAL_USE = 'OFFICIAL'

const officialName = (patient: ContainedRecord['patient']) =>
  patient?.name?.find(({ use }) => use?.value === OFFICIAL_USE)

// The insurer's names are only compared with the applicant's. A missing one is undefined, since there is nothing to compare.
export const getFirstName = (patient: ContainedRecord['patient']) =>
  officialName(patient)?.given?.[0]?.value ?? undefined
export const getLastName = (patient: ContainedRecord['patient']) =>
  officialName(patient)?.family?.value ?? undefined
