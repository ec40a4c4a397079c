import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { formatZeltoMessageOrString } from '@zelto/utils/zeltoMessage'
import { useIntl } from 'react-intl'
import { plainText } from './plainText'

/** Formats a message in the language of the app. Without a message, returns "". */
export const useMessageText = (message: ZeltoIntlMessage | undefined, values?: Record<string, unknown>) =>
  formatZeltoMessageOrString(useIntl()).formatZeltoMessage(message, values)

/** Formats a message as a label for screen readers: a plain string, without links and styles. */
export const useMessageName = (message: ZeltoIntlMessage | undefined) => plainText(useMessageText(message))
