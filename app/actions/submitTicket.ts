import { captureException } from '@zelto/platform/crashReporter'
import { collectDeviceMetaData } from '@zelto/platform/deviceFacts'
import { createRequest } from '@zelto/platform/helpCenter/createRequest'
import { isAndroid } from '@zelto/platform/name'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AsyncAction } from '../store/actions'
import { alertSuccess } from '../store/creators/alerts'
import { selectUserId } from '../store/slices/user'
import { alertErrorOrOfflineMessage } from './alerts'
import { sessionCheck } from './sessionCheck'

export interface Ticket {
  subject: string
  description: string
  attachments: { uri: string }[]
}

/** What stands under the text of a ticket, a line for each fact. */
export const createAnnotation = (facts: Record<string, unknown>) =>
  [
    '\n\n------------------',
    'Device Info:',
    ...Object.entries(facts).map(([name, value]) => `${name}: ${value ?? 'unknown'}`),
  ].join('\n')

/** Writes to support, and says whether that worked. */
export const submitTicket =
  ({ subject, description, attachments }: Ticket): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    try {
      const facts = { userId: selectUserId(getState()), ...(await collectDeviceMetaData()) }
      const paths = attachments.map(({ uri }) => (isAndroid() ? uri.replace('file://', '') : uri))
      await createRequest(subject, description + createAnnotation(facts), paths)
      if (isSameSession()) dispatch(alertSuccess(intlFormatMessage(messages.ticketSubmitted)))
      return true
    } catch (error) {
      captureException(error, {
        extra: {
          subjectLength: subject.length,
          descriptionLength: description.length,
          numOfAttachments: attachments.length,
        },
      })
      if (isSameSession())
        await dispatch(alertErrorOrOfflineMessage(intlFormatMessage(messages.ticketNotSubmitted)))
      return false
    }
  }
