import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type ApplicantUser, type ScheduledCallList } from '@zelto/wire/enrollment'
import { useEffect, useReducer } from 'react'
import { type Requests } from '../contexts/RequestContext'
import { hasPages } from '../dynamicForm/hasPages'
import { type EventType, getSchedulingUrl } from './schedulingUrls'

type Entry = ScheduledCallList['collection'][number]

interface CallInfo {
  hasUpcomingCall: boolean
  upcomingCall?: Entry
  callInvitee?: Entry
  /** A form that tells when the call is. Absent if the call has no invitee. */
  callConfirmationSchema?: DynamicFormSchema
  /** Adds the call to a calendar. */
  googleCalendarSchedulingEventLink: string
  isLoadingUpcomingCall: boolean
  isLoadingCallInviteeInfo: boolean
  isLoadingCallSchema: boolean
  /** What is known from an earlier load stays. */
  hasFailed: boolean
}

const LOADING = {
  isLoadingUpcomingCall: true,
  isLoadingCallInviteeInfo: true,
  isLoadingCallSchema: true,
  hasFailed: false,
}
const ENDED = { isLoadingUpcomingCall: false, isLoadingCallInviteeInfo: false, isLoadingCallSchema: false }

const NOTHING_KNOWN: CallInfo = {
  ...LOADING,
  hasUpcomingCall: false,
  googleCalendarSchedulingEventLink: '',
}

/** The id after its marker: "12" of "…/scheduled_events/12" */
const idIn = (entry: Entry | undefined, marker: string) =>
  entry?.uri?.split(`/${marker}/`)[1]?.split(/[/?#]/)[0] || undefined

/** Undefined if the answer doesn’t tell. */
const countOf = ({ pagination, collection }: ScheduledCallList) => pagination?.count ?? collection?.length

/** The next call of this kind, if there is one. */
export const loadUpcomingCall = async (eventType: EventType, epGet: Requests['epGet']) => {
  const calls: ScheduledCallList = await epGet(`/scheduled_intake_calls?event_type=${eventType}`)
  // Whoever is told that there is no call books another one.
  const count = countOf(calls)
  if (count === undefined) throw new Error('The answer doesn’t tell how many calls there are')
  const hasUpcomingCall = count > 0
  return { hasUpcomingCall, upcomingCall: hasUpcomingCall ? calls.collection[0] : undefined }
}

interface Call {
  eventType: EventType
  epGet: Requests['epGet']
  isInSpanish: boolean
}

/** Tells of each step as soon as it is known. */
const loadCallInfo = async (
  { eventType, epGet, isInSpanish }: Call,
  tell: (info: Partial<CallInfo>) => void,
) => {
  const call = await loadUpcomingCall(eventType, epGet)
  tell({ ...call, isLoadingUpcomingCall: false })
  const eventId = idIn(call.upcomingCall, 'scheduled_events')
  if (!eventId)
    return tell({
      callInvitee: undefined,
      callConfirmationSchema: undefined,
      googleCalendarSchedulingEventLink: '',
    })

  const invitees: ScheduledCallList = await epGet(
    `/scheduled_intake_calls/${eventId}/invitees?is_in_spanish=${isInSpanish}`,
  )
  const callInvitee = countOf(invitees) ? invitees.collection[0] : undefined
  const googleCalendarSchedulingEventLink = (callInvitee && invitees.googleCalendarSchedulingLink) ?? ''
  tell({ callInvitee, googleCalendarSchedulingEventLink, isLoadingCallInviteeInfo: false })

  const inviteeId = idIn(callInvitee, 'invitees')
  if (!inviteeId) return tell({ callConfirmationSchema: undefined })
  const callConfirmationSchema = await epGet(
    `/forms/intake-call-confirmation?invitee_id=${inviteeId}&event_id=${eventId}` +
      `&hide_header=true&show_motivational_content=false&should_continue=false&event_type=${eventType}`,
  )
  if (!hasPages(callConfirmationSchema)) throw new Error('The form came without its pages')
  tell({ callConfirmationSchema })
}

interface Options {
  eventType: EventType
  deploymentKey?: string
  epGet: Requests['epGet']
  /** A page for the intake call that the portal names. */
  intakeUrl?: string
  locale?: string
  user: ApplicantUser | null | undefined
  env?: string
  /** Another time has everything loaded anew. */
  lastRefreshed?: number | null
}

/**
 * What is known of an applicant's next call of this kind, and where one can be booked. As long as there is no email address
 * to know the person by, it is loading.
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
  const [info, tell] = useReducer(
    (known: CallInfo, more: Partial<CallInfo>) => ({ ...known, ...more }),
    NOTHING_KNOWN,
  )
  const [tries, countTry] = useReducer((count: number) => count + 1, 0)
  const email = user?.primaryEmail
  const isInSpanish = locale === 'es'
  useEffect(() => {
    if (!email) return
    let isNewest = true
    const tellIfNewest = (more: Partial<CallInfo>) => {
      if (isNewest) tell(more)
    }
    loadCallInfo({ eventType, epGet, isInSpanish }, tellIfNewest)
      .then(() => tellIfNewest({ ...ENDED, hasFailed: false }))
      .catch(() => tellIfNewest({ ...ENDED, hasFailed: true }))
    return () => {
      isNewest = false
    }
  }, [email, eventType, epGet, isInSpanish, lastRefreshed, tries])

  // Callers only ask whether there is one: the page for a visit is made where it is shown.
  const schedulingLink =
    user && deploymentKey
      ? getSchedulingUrl({
          eventType: 'ic',
          deploymentKey,
          localeString: locale,
          user,
          customUrl: intakeUrl,
          hideEventTypeDetails: false,
          env,
        })
      : ''
  const tryAgain = () => {
    tell(LOADING)
    countTry()
  }
  const isLoading = info.isLoadingUpcomingCall || info.isLoadingCallInviteeInfo || info.isLoadingCallSchema
  return { ...info, isLoading, schedulingLink, tryAgain }
}
