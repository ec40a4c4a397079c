import { noop } from '@zelto/utils/noop'
import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { type Requests } from './RequestContext'

/**
 * Loads how far an applicant is, without changing any context. Call it before saving an applicant's record: another device may
 * have changed the record since the contexts were loaded. Resolves to undefined if the session has ended.
 */
export const loadStatuses = (epGet: Requests['epGet']): Promise<AllEnrollmentStatuses | undefined> =>
  epGet('/all-enrollment-statuses')

/** The same, but resolves to an empty record if nothing can be loaded. */
export const tryToLoadStatuses = async (epGet: Requests['epGet']): Promise<Partial<AllEnrollmentStatuses>> =>
  (await loadStatuses(epGet).catch(noop)) ?? {}
