import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { useEffect, useReducer } from 'react'
import { type Requests } from '../contexts/RequestContext'
import { loadConfirmationForm, loadInvitee, loadUpcomingCall, type ScheduledItem } from './scheduledCalls'
import { type EventType, getSchedulingUrl } from './schedulingUrls'

interface CallInfo {
  hasUpcomingCall: boolean
  upcomingCall?: ScheduledItem
  callInvitee?: ScheduledItem
  /** A form that shows when the call is. Undefined if the call has no invitee. */
  callConfirmationSchema?: DynamicFormSchema
  /** Adds the call to a calendar. Empty if there is no such link. */
  googleCalendarSchedulingEventLink: string
  isLoadingUpcomingCall: boolean
  isLoadingCallInviteeInfo: boolean
  isLoadingCallSchema: boolean
  /** Whether the last load has failed. The other fields then keep what earlier loads have found. */
  hasFailed: boolean
}

const LOADING = {
  isLoadingUpcomingCall: true,
  isLoadingCallInviteeInfo: true,
  isLoadingCallSchema: true,
  hasFailed: false,
}
const LOADED = { isLoadingUpcomingCall: false, isLoadingCallInviteeInfo: false, isLoadingCallSchema: false }

const INITIAL_INFO: CallInfo = {
  ...LOADING,
  hasUpcomingCall: false,
  googleCalendarSchedulingEventLink: '',
}

interface CallInfoRequest {
  eventType: EventType
  epGet: Requests['epGet']
  isInSpanish: boolean
}

/** Sends three requests, and passes each result to `onResult` at once, since a later request may fail. */
const loadCallInfo = async (
  { eventType, epGet, isInSpanish }: CallInfoRequest,
  onResult: (changes: Partial<CallInfo>) => void,
) => {
  const call = await loadUpcomingCall(eventType, epGet)
  onResult({ ...call, isLoadingUpcomingCall: false })

  const { upcomingCall } = call
  const invitee = await loadInvitee({ upcomingCall, isInSpanish }, epGet)
  onResult({ ...invitee, isLoadingCallInviteeInfo: false })

  const { callInvitee } = invitee
  onResult({
    callConfirmationSchema: await loadConfirmationForm({ eventType, upcomingCall, callInvitee }, epGet),
  })
}

interface Options {
  /** "ic" for the intake call, "cic" for the video visit to a provider. */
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
 * Returns the booking page of the intake call, or an empty text if the applicant can't book a call yet. `useCallInfo` returns
 * it for the visit, too: its callers only check whether there is a link, and lead to pages of their own, where the right call
 * is booked.
 */
const getIntakeCallLink = ({
  deploymentKey,
  intakeUrl,
  locale,
  user,
  env,
}: Pick<Options, 'deploymentKey' | 'intakeUrl' | 'locale' | 'user' | 'env'>) => {
  if (!user || !deploymentKey) return ''
  return getSchedulingUrl({
    eventType: 'ic',
    deploymentKey,
    localeString: locale,
    user,
    customUrl: intakeUrl,
    hideEventTypeDetails: false,
    env,
  })
}

/**
 * Loads what is known about an applicant's next call of one type. Without an email address of the user nothing is requested,
 * and `isLoading` stays true.
 *
 * A change of `lastRefreshed` loads everything again in the background: the loading flags stay false. `tryAgain` sets them.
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
    INITIAL_INFO,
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
    loadCallInfo({ eventType, epGet, isInSpanish }, updateIfNewest)
      .then(() => updateIfNewest({ ...LOADED, hasFailed: false }))
      .catch(() => updateIfNewest({ ...LOADED, hasFailed: true }))
    return () => {
      isNewestLoad = false
    }
  }, [email, eventType, epGet, isInSpanish, lastRefreshed, retries])

  const tryAgain = () => {
    updateInfo(LOADING)
    countRetry()
  }
  const isLoading = info.isLoadingUpcomingCall || info.isLoadingCallInviteeInfo || info.isLoadingCallSchema

  return {
    ...info,
    isLoading,
    tryAgain,
    schedulingLink: getIntakeCallLink({ deploymentKey, intakeUrl, locale, user, env }),
  }
}
