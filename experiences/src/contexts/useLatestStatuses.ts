import { type AllEnrollmentStatuses } from '@zelto/wire/enrollment'
import { useRequestContext } from './RequestContext'

/**
 * Gives a function that asks the portal how far the applicant is now. For who is about to change that: another device may
 * have done so since the contexts were loaded. They stay as they are, so that no flow ends in the middle of a save.
 */
export const useLatestStatuses = () => {
  const { epGet } = useRequestContext()
  return (): Promise<AllEnrollmentStatuses | undefined> => epGet('/all-enrollment-statuses')
}
