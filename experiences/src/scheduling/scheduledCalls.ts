// Requests about the next call that an applicant has booked. `useCallInfo` sends them one after the other, since each needs
// the response of the one before.

import { type DynamicFormSchema } from '@zelto/wire/dynamicForm'
import { type ScheduledCallList } from '@zelto/wire/enrollment'
import { type Requests } from '../contexts/RequestContext'
import { hasPages } from '../dynamicForm/hasPages'
import { type EventType } from './schedulingUrls'

/**
 * A call, or a person who is invited to it. The enrollment portal describes both only by a `uri` that contains their ids, such
 * as "…/scheduled_events/7/invitees/12", and lists both in the same form, as a `ScheduledCallList`.
 */
export type ScheduledItem = ScheduledCallList['collection'][number]

/** Sends a GET request to the enrollment portal ("EP"). */
type EpGet = Requests['epGet']

const idInUri = (item: ScheduledItem | undefined, idType: 'scheduled_events' | 'invitees') =>
  item?.uri?.split(`/${idType}/`)[1]?.split(/[/?#]/)[0] || undefined

/** Undefined if the response has neither a count nor a list. */
const countItems = ({ pagination, collection }: ScheduledCallList) => pagination?.count ?? collection?.length

/** Loads the applicant's next call of a type. Rejects if the response doesn't say whether there is one. */
export const loadUpcomingCall = async (eventType: EventType, epGet: EpGet) => {
  const calls: ScheduledCallList = await epGet(`/scheduled_intake_calls?event_type=${eventType}`)
  const count = countItems(calls)
  // An unreadable response must not count as "no call": the applicant would be asked to book a second one.
  if (count === undefined) throw new Error('The response doesn’t say how many calls there are')
  const hasUpcomingCall = count > 0
  return { hasUpcomingCall, upcomingCall: hasUpcomingCall ? calls.collection[0] : undefined }
}

const NO_INVITEE = { callInvitee: undefined, googleCalendarSchedulingEventLink: '' }

interface InviteeRequest {
  upcomingCall: ScheduledItem | undefined
  isInSpanish: boolean
}

/** Loads the applicant's own entry in the call's list of invitees, with a link that adds the call to a calendar. */
export const loadInvitee = async ({ upcomingCall, isInSpanish }: InviteeRequest, epGet: EpGet) => {
  const eventId = idInUri(upcomingCall, 'scheduled_events')
  if (!eventId) return NO_INVITEE
  const invitees: ScheduledCallList = await epGet(
    `/scheduled_intake_calls/${eventId}/invitees?is_in_spanish=${isInSpanish}`,
  )
  const callInvitee = countItems(invitees) ? invitees.collection[0] : undefined
  if (!callInvitee) return NO_INVITEE
  return { callInvitee, googleCalendarSchedulingEventLink: invitees.googleCalendarSchedulingLink ?? '' }
}

interface ConfirmationFormRequest {
  eventType: EventType
  upcomingCall: ScheduledItem | undefined
  callInvitee: ScheduledItem | undefined
}

/** Loads the form that shows the applicant when the call is. Returns undefined for a call without an invitee. */
export const loadConfirmationForm = async (
  { eventType, upcomingCall, callInvitee }: ConfirmationFormRequest,
  epGet: EpGet,
): Promise<DynamicFormSchema | undefined> => {
  const eventId = idInUri(upcomingCall, 'scheduled_events')
  const inviteeId = idInUri(callInvitee, 'invitees')
  if (!eventId || !inviteeId) return undefined
  const form = await epGet(
    `/forms/intake-call-confirmation?invitee_id=${inviteeId}&event_id=${eventId}` +
      `&hide_header=true&show_motivational_content=false&should_continue=false&event_type=${eventType}`,
  )
  if (!hasPages(form)) throw new Error('The confirmation form has no pages')
  return form
}
