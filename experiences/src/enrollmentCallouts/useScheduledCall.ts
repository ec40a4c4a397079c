import { type EventType } from '../scheduling/schedulingUrls'
import { useCallInfo } from '../scheduling/useCallInfo'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'

interface Options extends Pick<
  EnrollmentCalloutsProps,
  'enrollment' | 'epGet' | 'locale' | 'env' | 'lastRefreshed'
> {
  eventType: EventType
  /** Without it, nothing is loaded. */
  isNeeded: boolean
}

/** Loads an applicant's next call of this type, and says where one can be booked. `call` is undefined until it is loaded. */
export const useScheduledCall = ({ eventType, enrollment, isNeeded, ...options }: Options) => {
  // Without a user or their email address, `useCallInfo` loads nothing, and counts as loading for ever. Nobody is to wait for that.
  const user = isNeeded ? enrollment.user : undefined
  const canLoad = !!user?.primaryEmail
  const call = useCallInfo({
    ...options,
    eventType,
    user,
    deploymentKey: enrollment.opsTasks?.deployment?.deploymentKey,
    intakeUrl: enrollment.intakeUrl,
  })
  return { call: call.isLoading ? undefined : call, isLoading: call.isLoading && canLoad }
}
