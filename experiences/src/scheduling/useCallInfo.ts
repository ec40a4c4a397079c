import { type ApplicantUser } from '@zelto/wire/enrollment'
import { useEffect, useReducer } from 'react'
import { type Requests } from '../contexts/RequestContext'
import { type CallInfo, LOAD_FAILED, LOAD_STARTED, loadCallInfo } from './loadCallInfo'
import { type EventType, getSchedulingUrl, INTAKE_CALL } from './schedulingUrls'

interface Options {
  eventType: EventType
  deploymentKey?: string
  epGet: Requests['epGet']
  /** The booking page for the intake call, if the enrollment portal names one. */
  intakeUrl?: string
  locale?: string
  user: ApplicantUser | null | undefined
  env?: string
  /** The time of the last refresh of the page. Each new value loads everything again. */
  lastRefreshed?: number | null
}

/**
 * Loads what is known about an applicant's next call of one type. Without an email address of the user nothing is requested,
 * and `isLoading` stays true.
 *
 * A change of `lastRefreshed` loads everything again in the background: `isLoading` stays false. `tryAgain` sets it to true.
 */
export const useCallInfo = ({
  eventType,
  deploymentKey,
  epGet,
  intakeUrl,
  locale = 'en',
  user,
  env,
  lastRefreshed,
}: Options) => {
  const [info, updateInfo] = useReducer(
    (current: CallInfo, changes: Partial<CallInfo>) => ({ ...current, ...changes }),
    { ...LOAD_STARTED, hasUpcomingCall: false, googleCalendarSchedulingEventLink: '' },
  )
  const [retries, countRetry] = useReducer((count: number) => count + 1, 0)
  const email = user?.primaryEmail
  const isInSpanish = locale === 'es'

  useEffect(() => {
    if (!email) return
    let isNewestLoad = true
    const updateIfNewest = (changes: Partial<CallInfo>) => {
      if (isNewestLoad) updateInfo(changes)
    }
    loadCallInfo({ eventType, epGet, isInSpanish }, updateIfNewest).catch(() => updateIfNewest(LOAD_FAILED))
    return () => {
      isNewestLoad = false
    }
  }, [email, eventType, epGet, isInSpanish, lastRefreshed, retries])

  const tryAgain = () => {
    updateInfo(LOAD_STARTED)
    countRetry()
  }

  const getIntakeCallLink = () =>
    getSchedulingUrl({
      eventType: INTAKE_CALL,
      deploymentKey,
      localeString: locale,
      user,
      customUrl: intakeUrl,
      hideEventTypeDetails: false,
      env,
    })
  const canBookCall = !!user && !!deploymentKey
  return {
    ...info,
    isLoading: info.isLoadingUpcomingCall || info.isLoadingCallInviteeInfo || info.isLoadingCallSchema,
    tryAgain,
    /** The page on which the intake call is booked, for either type of call. Empty if the applicant can't book any yet. */
    schedulingLink: canBookCall ? getIntakeCallLink() : '',
  }
}
