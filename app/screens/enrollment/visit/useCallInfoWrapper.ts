import { useRequestContext } from '@zelto/experiences/contexts/RequestContext'
import { type EventType } from '@zelto/experiences/scheduling/schedulingUrls'
import { useCallInfo } from '@zelto/experiences/scheduling/useCallInfo'
import { useSelector } from '../../../store/hooks'
import { selectEnrollmentPreferredLanguage, selectEnrollmentUser } from '../../../store/slices/enrollment'

interface Options {
  eventType: EventType
  /** Each new value loads everything again, in the background. */
  lastRefreshed: number
}

/**
 * Loads what the enrollment portal knows about the applicant's next call or visit of one type. `useCallInfo` is shared with the
 * websites; this hook gives it the applicant from the app's store.
 */
export const useCallInfoWrapper = ({ eventType, lastRefreshed }: Options) => {
  const { epGet } = useRequestContext()
  const locale = useSelector(selectEnrollmentPreferredLanguage)
  const user = useSelector(selectEnrollmentUser)
  const { callConfirmationSchema, googleCalendarSchedulingEventLink, isLoading, hasFailed, tryAgain } =
    useCallInfo({ eventType, epGet, locale, user, lastRefreshed })
  return {
    /** A form that shows when the visit is. Undefined if the portal doesn't list the visit. */
    schema: callConfirmationSchema,
    /** Adds the visit to a calendar. Empty if the portal has sent no such link. */
    calendarLink: googleCalendarSchedulingEventLink,
    isLoading,
    hasFailed,
    tryAgain,
  }
}
