import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { formatZeltoMessageOrString } from '@zelto/utils/messages'
import { useIntl } from 'react-intl'

/** The text of a message in the person's language; "" for none. */
export const useMessageText = (message: ZeltoIntlMessage | undefined, values?: Record<string, unknown>) =>
  formatZeltoMessageOrString(useIntl()).formatZeltoMessage(message, values)
