import { captureException } from '@zelto/platform/crashReporter'
import { collectDeviceMetaData } from '@zelto/platform/deviceFacts'
import { createRequest } from '@zelto/platform/helpCenter/createRequest'
import { isAndroid } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { getDraft, saveDraft } from '../storage/drafts'
import { type AsyncAction } from '../store/actions'
import { alertSuccess } from '../store/creators/alerts'
import { selectPersonId, selectUserId } from '../store/slices/user'
import { alertErrorOrOfflineMessage } from './alerts'

export interface Ticket {
  subject: string
  description: string
  attachments: { uri: string }[]
}

export const TICKET_DRAFT = 'supportTicket'

/** What stands under the text of a ticket, a line for each fact. */
export const createAnnotation = (facts: Record<string, unknown>) =>
  [
    '\n\n------------------',
    'Device Info:',
    ...Object.entries(facts).map(([name, value]) => `${name}: ${value ?? 'unknown'}`),
  ].join('\n')

const send =
  (ticket: Ticket): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { subject, description, attachments } = ticket
    const person = selectPersonId(getState())
    // The session may end and begin again meanwhile.
    const isThere = () => selectPersonId(getState()) === person
    try {
      const facts = { userId: selectUserId(getState()), ...(await collectDeviceMetaData()) }
      const paths = attachments.map(({ uri }) => (isAndroid() ? uri.replace('file://', '') : uri))
      await createRequest(subject, description + createAnnotation(facts), paths)
      // What was changed meanwhile wasn't sent.
      if (getDraft(person, TICKET_DRAFT) === ticket) saveDraft(person, TICKET_DRAFT, undefined)
      if (isThere()) dispatch(alertSuccess(intlFormatMessage(messages.ticketSubmitted)))
      return true
    } catch (error) {
      captureException(error, {
        extra: {
          subjectLength: subject.length,
          descriptionLength: description.length,
          numOfAttachments: attachments.length,
        },
      })
      if (isThere())
        await dispatch(alertErrorOrOfflineMessage(intlFormatMessage(messages.ticketNotSubmitted)))
      return false
    }
  }

const underWay = new Map<Ticket, Promise<boolean>>()

/** How a ticket goes that is on its way, for whoever opens it again meanwhile. */
export const ticketUnderWay = (ticket: Ticket) => underWay.get(ticket)

/** Writes to support, and says whether that worked. Until then the ticket stays the writer's draft. */
export const submitTicket =
  (ticket: Ticket): AsyncAction<Promise<boolean>> =>
  dispatch => {
    const answer = dispatch(send(ticket)).finally(() => underWay.delete(ticket))
    underWay.set(ticket, answer)
    return answer
  }
