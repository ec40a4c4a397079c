// Formats texts of the type `ZeltoIntlMessage`, which components accept in three forms:
//
// | form                      | example                                                    |
// | ------------------------- | ---------------------------------------------------------- |
// | a plain text              | 'Ana'                                                      |
// | a message of the catalogs | messages.cancel                                            |
// | a message with its values | { message: messages.recipeServings, values: { count: 3 } } |

import type { MessageDescriptor, ZeltoIntlMessage } from '@zelto/translations/message'
import type { IntlShape } from 'react-intl'
import type { FormatMessage } from './catalogFormatter'

type Values = Record<string, unknown>

/** A message of the catalogs, with or without its values: the last two forms of the table. */
export type CatalogMessage = Exclude<ZeltoIntlMessage, string>

export const isCatalogMessage = (value: unknown): value is CatalogMessage => {
  const { id, message } = (value ?? {}) as { id?: unknown; message?: unknown }
  return !!(id || message)
}

/** The name by which websites know `isCatalogMessage`. */
export const isZeltoIntlMessage = isCatalogMessage

/** Whether a message has the last form of the table. */
const hasOwnValues = (message: CatalogMessage): message is Exclude<CatalogMessage, MessageDescriptor> =>
  'message' in message && !('id' in message)

/** The id by which the catalogs contain the message. */
export const getMessageId = (message: CatalogMessage) =>
  hasOwnValues(message) ? message.message.id : message.id

/**
 * The arguments for react-intl's `formatMessage`. `values` are only for a message of the catalogs: the form `{ message, values }`
 * is formatted with its own values alone, or without any if it has none.
 */
export const translationMessageToArgs = (
  message: CatalogMessage,
  values?: Values,
): Parameters<FormatMessage> =>
  hasOwnValues(message) ? [message.message, message.values, message.options] : [message, values]

/**
 * Creates a function that returns the text of a message, and "" without a message. Components that need a single text use the
 * hook `useMessageText` (`@zelto/components`) instead.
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

/**
 * Creates a function that tells whether a message has no visible text. Forms that must name a message but show none use
 * `messages.emptyString`, a single space.
 */
export const isMessageEmptyCreator = (intl: IntlShape) => {
  const formatMessage = formatMessageCreator(intl)
  return (message: ZeltoIntlMessage | undefined) => !formatMessage(message).trim()
}

// The websites that share this package expect the following two functions to return an object with a single function.

/** The same as `formatMessageCreator`, but in an object. */
export const formatZeltoMessageOrString = (intl: IntlShape) => ({
  formatZeltoMessage: formatMessageCreator(intl),
})

/** `safeFormatMessage` is react-intl's `formatMessage`, but returns "" for a missing message. */
export const safeIntlFormatMessage = (intl: IntlShape) => ({
  safeFormatMessage: (message: MessageDescriptor | undefined, values?: Values, options?: Values) =>
    message ? (intl.formatMessage as FormatMessage)(message, values, options) : '',
})
