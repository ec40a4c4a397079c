import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type ApplicantUser } from '@zelto/wire/enrollment'
import { useEffect, useReducer } from 'react'
import { type Requests } from '../contexts/RequestContext'
import { loadConfirmationForm, loadInvitee, loadUpcomingCall, type ScheduledItem } from './scheduledCalls'
import { type EventType, getSchedulingUrl, INTAKE_CALL } from './schedulingUrls'

interface CallInfo {
  hasUpcomingCall: boolean
  upcomingCall?: ScheduledItem
  callInvitee?: ScheduledItem
  /** A form that shows when the call is. Undefined if the call has no invitee. */
  callConfirmationSchema?: DynamicFormSchema
  /** Adds the call to a calendar. Empty if there is no such link. */
  googleCalendarSchedulingEventLink: string
  // One flag for each of the three requests. The hook also returns `isLoading`, which is true while any of them is.
  isLoadingUpcomingCall: boolean
  isLoadingCallInviteeInfo: boolean
  isLoadingCallSchema: boolean
  /** Whether the last load has failed. The other fields then keep what earlier loads have found. */
  hasFailed: boolean
}

const LOAD_STARTED = {
  isLoadingUpcomingCall: true,
  isLoadingCallInviteeInfo: true,
  isLoadingCallSchema: true,
  hasFailed: false,
}
const LOAD_FAILED = {
  isLoadingUpcomingCall: false,
  isLoadingCallInviteeInfo: false,
  isLoadingCallSchema: false,
  hasFailed: true,
}

interface CallInfoRequest {
  eventType: EventType
  epGet: Requests['epGet']
  isInSpanish: boolean
}

/**
 * Sends three requests, one after the other. The result of each goes to `onResult` at once, so that it isn't lost if a later
 * request fails.
 */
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
  const callConfirmationSchema = await loadConfirmationForm({ eventType, upcomingCall, callInvitee }, epGet)
  onResult({ callConfirmationSchema, isLoadingCallSchema: false, hasFailed: false })
}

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
    /**
     * Empty if the applicant can't book a call yet. Callers use only that. The link itself leads to the intake call, also if
     * this hook is asked about a provider visit, so `getSchedulingUrl` is what makes a link to open.
     */
    schedulingLink: canBookCall ? getIntakeCallLink() : '',
  }
}
