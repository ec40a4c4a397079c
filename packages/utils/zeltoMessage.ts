// For components that take a `ZeltoIntlMessage`: a message of the catalogs, a message with its values, or a plain text.

import type { MessageDescriptor, ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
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

/** The arguments for react-intl's `formatMessage`. Values that the message brings along replace the given ones. */
export const translationMessageToArgs = (
  message: MessageRecord,
  values?: Values,
): Parameters<FormatMessage> =>
  'message' in message && !('id' in message)
    ? [message.message, message.values, message.options]
    : [message as MessageDescriptor, values]

/**
 * Creates the function that gives the text of a `ZeltoIntlMessage`: a plain text unchanged, and "" without a message.
 * Components call it through `useMessageText` (`@zelto/components`).
 */
export const formatMessageCreator =
  (intl: IntlShape) =>
  (message: ZeltoIntlMessage | undefined, values?: Values): string => {
    // A back end may send a number in place of a text, such as the quantity of a shipment. A 0 has to be shown, too.
    if (typeof message === 'number') return String(message)
    if (!message) return ''
    if (typeof message === 'string') return message
    return (intl.formatMessage as FormatMessage)(...translationMessageToArgs(message, values))
  }

/** The same function as `formatMessageCreator` creates, under the name `formatZeltoMessage`. */
export const formatZeltoMessageOrString = (intl: IntlShape) => ({
  formatZeltoMessage: formatMessageCreator(intl),
})

/** For websites that share this package. It takes only messages of the catalogs, and gives "" without one. */
export const safeIntlFormatMessage = (intl: IntlShape) => ({
  safeFormatMessage: (message: MessageDescriptor | undefined, values?: Values, options?: Values) =>
    message ? (intl.formatMessage as FormatMessage)(message, values, options) : '',
})

/**
 * Creates the function that tells whether a message shows nothing. Forms use the message `emptyString`, a single space, where
 * they have no text.
 */
export const isMessageEmptyCreator = (intl: IntlShape) => {
  const textOf = formatMessageCreator(intl)
  return (message: ZeltoIntlMessage | undefined) =>
    !message || textOf(message) === textOf(messages.emptyString)
}
