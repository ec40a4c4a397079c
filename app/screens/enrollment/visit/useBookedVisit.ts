import { PROVIDER_VISIT } from '@zelto/experiences/scheduling/schedulingUrls'
import { useEffect, useEffectEvent, useReducer, useState } from 'react'
import { useComeback } from '../../today/useComeback'
import { useCallInfoWrapper as useScheduledCall } from './useCallInfoWrapper'

/** After a booking, the enrollment portal may need this long until it lists the visit. */
const LISTING_TIMEOUT_MS = 10_000
const RETRY_DELAY_MS = 1000

/** True for the first ten seconds. */
const useIsWithinListingTimeout = () => {
  const [isWithinTimeout, setWithinTimeout] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setWithinTimeout(false), LISTING_TIMEOUT_MS)
    return () => clearTimeout(timer)
  }, [])
  return isWithinTimeout
}

/**
 * Loads the provider visit that an applicant has booked: `schema` is a form that shows the time of the visit, `calendarLink` adds
 * the visit to a calendar. Both are empty if the portal doesn't list the visit.
 *
 * With `isJustBooked`, a visit that isn't listed yet is asked for again each second, for up to ten seconds. The hook counts as
 * loading all that time.
 */
export const useBookedVisit = (isJustBooked: boolean) => {
  // The visit may have been moved while the person was in another app, so each return to this app loads it again.
  const [refreshCount, refresh] = useReducer((count: number) => count + 1, 0)
  useComeback(refresh)
  const load = useScheduledCall({ eventType: PROVIDER_VISIT, lastRefreshed: refreshCount })

  // Once a visit has begun, the portal may no longer list it. The details that were loaded before stay on the screen.
  const { schema, calendarLink } = load
  const [details, setDetails] = useState({ schema, calendarLink })
  const haveDetailsChanged = schema !== details.schema || calendarLink !== details.calendarLink
  if (schema && haveDetailsChanged) setDetails({ schema, calendarLink })

  // Becomes true each time that a load has ended without the visit. Then a timer starts the next load.
  const isWithinTimeout = useIsWithinListingTimeout()
  const isRetryDue = isJustBooked && isWithinTimeout && !load.isLoading && !details.schema
  const retry = useEffectEvent(load.tryAgain)
  useEffect(() => {
    if (!isRetryDue) return undefined
    const timer = setTimeout(() => retry(), RETRY_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isRetryDue])

  return {
    ...details,
    isLoading: load.isLoading || isRetryDue,
    hasFailed: load.hasFailed,
    tryAgain: load.tryAgain,
  }
}
