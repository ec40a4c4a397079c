import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { HELP_CENTER_URL } from '@zelto/utils/helpCenterUrl'
import { ZENDESK_SCREEN_ID } from './helpCenterScreen'

interface SupportTopic {
  title: MessageDescriptor
  /** The id of the host's screen that shows the topic. */
  id: string
  /** Whether only patients on the reversal plan see the topic. */
  reversalOnly: boolean
  /** The address of the topic in the help centre, which that screen opens. */
  forwardedUrl: string
}

const topic = (title: MessageDescriptor, category: string, { reversalOnly = false } = {}): SupportTopic => ({
  title,
  id: ZENDESK_SCREEN_ID,
  reversalOnly,
  forwardedUrl: `${HELP_CENTER_URL}/categories/${category}`,
})

/** Subjects on which the help centre has articles. */
export const SUPPORT_TOPICS = [
  topic(messages.supportLabs, '360003465833-Labs', { reversalOnly: true }),
  topic(messages.supportBilling, '360003494613-Eligibility-and-Billing'),
  topic(messages.supportApp, '360002765874-App-and-Web-Support'),
  topic(messages.supportSupplies, '115001041487-Supplies-and-Shipping', { reversalOnly: true }),
]
