import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { formatZeltoMessageOrString } from '@zelto/utils/zeltoMessage'
import { useIntl } from 'react-intl'
import { plainText } from './plainText'

/** The text of a message in the person's language; "" for none. */
export const useMessageText = (message: ZeltoIntlMessage | undefined, values?: Record<string, unknown>) =>
  formatZeltoMessageOrString(useIntl()).formatZeltoMessage(message, values)

/** The same as the name of something: without links and styles. */
export const useMessageName = (message: ZeltoIntlMessage | undefined) => plainText(useMessageText(message))
