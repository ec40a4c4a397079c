import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { HELP_CENTER_URL } from '@zelto/utils/helpCenterUrl'
import { ZENDESK_SCREEN_ID } from './helpCenterScreen'

interface SupportTopic {
  title: MessageDescriptor
  /** The screen that shows it. */
  id: string
  reversalOnly: boolean
  /** The page of the help centre. */
  forwardedUrl: string
}

const topic = (title: MessageDescriptor, category: string, reversalOnly = false): SupportTopic => ({
  title,
  id: ZENDESK_SCREEN_ID,
  reversalOnly,
  forwardedUrl: `${HELP_CENTER_URL}/categories/${category}`,
})

export const SUPPORT_TOPICS = [
  topic(messages.supportLabs, '360003465833-Labs', true),
  topic(messages.supportBilling, '360003494613-Eligibility-and-Billing'),
  topic(messages.supportApp, '360002765874-App-and-Web-Support'),
  topic(messages.supportSupplies, '115001041487-Supplies-and-Shipping', true),
]
