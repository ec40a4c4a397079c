import { useCallInfo } from '../scheduling/useCallInfo'
import { type EnrollmentCalloutsProps } from './EnrollmentCalloutsProps'

/** The scheduling service's names for the calls. */
const EVENT_TYPES = { intakeCall: 'ic', visit: 'cic' } as const

interface Options extends Pick<
  EnrollmentCalloutsProps,
  'enrollment' | 'epGet' | 'locale' | 'env' | 'lastRefreshed'
> {
  /** The intake call with an enrollment advisor, or the video visit to a provider. */
  callType: keyof typeof EVENT_TYPES
  /** Without it, nothing is loaded. */
  isNeeded: boolean
}

/** Loads an applicant's next call of this type, and says where one can be booked. `call` is undefined until it is loaded. */
export const useScheduledCall = ({ callType, enrollment, isNeeded, ...options }: Options) => {
  // Without a user or their email address, `useCallInfo` loads nothing, and counts as loading for ever. Nobody is to wait for that.
  const user = isNeeded ? enrollment.user : undefined
  const canLoad = !!user?.primaryEmail
  const call = useCallInfo({
    ...options,
    eventType: EVENT_TYPES[callType],
    user,
    deploymentKey: enrollment.opsTasks?.deployment?.deploymentKey,
    intakeUrl: enrollment.intakeUrl,
  })
  return { call: call.isLoading ? undefined : call, isLoading: call.isLoading && canLoad }
}
