import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { type Requests } from './RequestContext'

/**
 * Asks the enrollment portal how far an applicant is now. Another device may have gone on since the contexts were loaded, so
 * whoever is about to save something asks first. The contexts stay as they are. Gives nothing once the session has ended.
 */
export const loadStatuses = (epGet: Requests['epGet']): Promise<AllEnrollmentStatuses | undefined> =>
  epGet('/all-enrollment-statuses')
