import { captureException } from '@zelto/platform/crashReporter'
import { collectDeviceMetaData } from '@zelto/platform/deviceFacts'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { createSupportRequest, uploadScreenshot } from '../api/supportRequests'
import { deleteDraftIfSame } from '../storage/drafts'
import { type AsyncAction } from '../store/actions'
import { alertSuccess } from '../store/creators/alerts'
import { type RootState } from '../store/rootReducer'
import { selectAuthEmail } from '../store/slices/auth'
import { selectEnrollmentUser } from '../store/slices/enrollment'
import { selectPersonId, selectUser, selectUserId } from '../store/slices/user'
import { alertErrorOrOfflineMessage } from './alerts'

/** A message to the support team. The form makes a new object for each change, so the same object has the same content. */
export interface Ticket {
  subject: string
  description: string
  attachments: { uri: string }[]
}

/** The name under which the form stores its ticket among the person's drafts. */
export const TICKET_DRAFT = 'supportTicket'

/** The end of the ticket's text, which tells the support team about the device: a line for each fact. */
export const createAnnotation = (facts: Record<string, unknown>) =>
  [
    '\n\n------------------',
    'Device Info:',
    ...Object.entries(facts).map(([name, value]) => `${name}: ${value ?? 'unknown'}`),
  ].join('\n')

/** Uploads the pictures of a ticket one after the other. A refused one is missing among the tokens. */
const uploadScreenshots = async (attachments: Ticket['attachments']) => {
  const tokens: string[] = []
  for (const { uri } of attachments) {
    const token = await uploadScreenshot(uri)
    if (token) tokens.push(token)
  }
  return tokens
}

/** Who writes to support. The service refuses a request without a name or an address. Only patients have a profile in `user`. */
const requesterOf = (state: RootState) => {
  const { fullName, email: patientEmail } = selectUser(state)
  const { firstName, lastName, primaryEmail } = selectEnrollmentUser(state) ?? {}
  const email = patientEmail || primaryEmail || selectAuthEmail(state)
  return { name: fullName || [firstName, lastName].filter(Boolean).join(' ') || email, email }
}

const sendTicket =
  (ticket: Ticket): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { subject, description, attachments } = ticket
    const person = selectPersonId(getState())
    const requester = requesterOf(getState())
    // Compares the people, not the sessions: somebody who had to log in again still wants to know about their ticket.
    const isSamePerson = () => selectPersonId(getState()) === person
    try {
      const facts = { userId: selectUserId(getState()), ...(await collectDeviceMetaData()) }
      const uploads = await uploadScreenshots(attachments)
      const missing = attachments.length - uploads.length
      const note = missing
        ? `\n\n(Without ${missing} of ${attachments.length} screenshots, which were refused)`
        : ''
      await createSupportRequest({
        requester,
        subject,
        comment: { body: description + note + createAnnotation(facts), uploads },
      })
      deleteDraftIfSame(person, TICKET_DRAFT, ticket)
      if (isSamePerson()) dispatch(alertSuccess(intlFormatMessage(messages.ticketSubmitted)))
      return true
    } catch (error) {
      // The report has no texts of the ticket, which may be about the person's health.
      captureException(error, {
        extra: {
          subjectLength: subject.length,
          descriptionLength: description.length,
          numOfAttachments: attachments.length,
        },
      })
      if (isSamePerson())
        await dispatch(alertErrorOrOfflineMessage(intlFormatMessage(messages.ticketNotSubmitted)))
      return false
    }
  }

const pendingSubmissions = new Map<Ticket, Promise<boolean>>()

/** The result of `submitTicket` for a ticket that is still being sent. Undefined for any other ticket. */
export const getPendingSubmission = (ticket: Ticket) => pendingSubmissions.get(ticket)

/**
 * Sends a ticket to the support team, and resolves to whether that has succeeded. An alert tells the person. After a success
 * the draft of the ticket is deleted, unless they have changed it in the meantime.
 */
export const submitTicket =
  (ticket: Ticket): AsyncAction<Promise<boolean>> =>
  dispatch => {
    const submission = dispatch(sendTicket(ticket)).finally(() => pendingSubmissions.delete(ticket))
    pendingSubmissions.set(ticket, submission)
    return submission
  }
