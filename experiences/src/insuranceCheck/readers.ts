import { isEmpty } from '@zelto/utils/values'
import { type ContainedRecord, type Coverage } from '@zelto/wire/insurance'

// Short ways to the values of insurance records, in which each value is wrapped into a record of its own.

export const getPlanName = (coverage: Coverage | undefined) => coverage?.grouping?.plan?.value ?? ''
export const getGroupId = (coverage: Coverage | undefined) => coverage?.grouping?.group?.value ?? ''
export const getMemberId = (coverage: Coverage | undefined) => coverage?.subscriberId?.value ?? ''

/** Whether the portal has stored this coverage. People without an insurance have an empty record in its place. */
export const isStored = ({ id, meta }: Coverage) => !isEmpty(id) && !isEmpty(meta)

/** A person can have several names. This marks the legal one. */
const OFFICIAL_USE = 'OFFICIAL'

const officialName = (patient: ContainedRecord['patient']) =>
  patient?.name?.find(({ use }) => use?.value === OFFICIAL_USE)

export const getFirstName = (patient: ContainedRecord['patient']) =>
  officialName(patient)?.given?.[0]?.value ?? undefined
export const getLastName = (patient: ContainedRecord['patient']) =>
  officialName(patient)?.family?.value ?? undefined
