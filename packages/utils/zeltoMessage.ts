// Functions for a `ZeltoIntlMessage`, the type of texts that components accept: a message of the catalogs, a message with its
// values, or a plain text.

import type { MessageDescriptor, ZeltoIntlMessage } from '@zelto/translations/message'
import type { IntlShape } from 'react-intl'
import type { FormatMessage } from './catalogFormatter'

type Values = Record<string, unknown>

/** A `ZeltoIntlMessage` that isn't a plain text. */
export type MessageRecord = Exclude<ZeltoIntlMessage, string>

/** Whether a value is a message of the catalogs, with or without its values. A plain text isn't one. */
export const isZeltoIntlMessage = (value: unknown): value is MessageRecord => {
  const { id, message } = (value ?? {}) as { id?: unknown; message?: unknown }
  return !!(id || message)
}

export const getMessageId = (message: MessageRecord) => ('id' in message ? message.id : message.message.id)

/** The arguments for react-intl's `formatMessage`. If the message has values of its own, they replace the given ones. */
export const translationMessageToArgs = (
  message: MessageRecord,
  values?: Values,
): Parameters<FormatMessage> =>
  'message' in message && !('id' in message)
    ? [message.message, message.values, message.options]
    : [message as MessageDescriptor, values]

/**
 * Creates a function that returns the text of a message: a plain text as it is, and "" without a message. For a single text,
 * components have the hook `useMessageText` (`@zelto/components`).
 */
export const formatMessageCreator =
  (intl: IntlShape) =>
  (message: ZeltoIntlMessage | undefined, values?: Values): string => {
    // Against its type, a message from a back end may be a number, such as the quantity of a shipment. A 0 has to be shown, too.
    if (typeof message === 'number') return String(message)
    if (!message) return ''
    if (typeof message === 'string') return message
    return (intl.formatMessage as FormatMessage)(...translationMessageToArgs(message, values))
  }

/** Returns the function of `formatMessageCreator` as `formatZeltoMessage`. Websites that share this package use that name. */
export const formatZeltoMessageOrString = (intl: IntlShape) => ({
  formatZeltoMessage: formatMessageCreator(intl),
})

/** `formatMessage` of react-intl for a message that may be missing: the text is "" then. Only used by those websites. */
export const safeIntlFormatMessage = (intl: IntlShape) => ({
  safeFormatMessage: (message: MessageDescriptor | undefined, values?: Values, options?: Values) =>
    message ? (intl.formatMessage as FormatMessage)(message, values, options) : '',
})

/**
 * Creates a function that tells whether a message has no visible text. Forms that must name a message but show none use
 * `messages.emptyString`, a single space.
 */
export const isMessageEmptyCreator = (intl: IntlShape) => {
  const formatMessage = formatMessageCreator(intl)
  return (message: ZeltoIntlMessage | undefined) => !formatMessage(message).trim()
}
