import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type Requests } from '../contexts/RequestContext'
import { loadConfirmationForm, loadInvitee, loadUpcomingCall, type ScheduledItem } from './scheduledCalls'
import { type EventType } from './schedulingUrls'

/** What is known about an applicant's next call of one type. */
export interface CallInfo {
  hasUpcomingCall: boolean
  upcomingCall?: ScheduledItem
  callInvitee?: ScheduledItem
  /** A form that shows when the call is. Undefined if the call has no invitee. */
  callConfirmationSchema?: DynamicFormSchema
  /** Adds the call to a calendar. Empty if there is no such link. */
  googleCalendarSchedulingEventLink: string
  // One flag for each of the three requests of `loadCallInfo`.
  isLoadingUpcomingCall: boolean
  isLoadingCallInviteeInfo: boolean
  isLoadingCallSchema: boolean
  /** Whether the last load has failed. The other fields then keep what earlier loads have found. */
  hasFailed: boolean
}

export const LOAD_STARTED = {
  isLoadingUpcomingCall: true,
  isLoadingCallInviteeInfo: true,
  isLoadingCallSchema: true,
  hasFailed: false,
}
export const LOAD_FAILED = {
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
export const loadCallInfo = async (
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
