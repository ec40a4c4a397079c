// Turns the messages of the catalogs (`@zelto/translations`) into texts. Which function to use:
//
// | for                       | use                                                                        |
// | ------------------------- | -------------------------------------------------------------------------- |
// | React components          | a text component such as `Body`, or `useMessageText` (`@zelto/components`) |
// | all other code            | `intlFormatMessage`: the text is in the language that the app shows        |
// | texts in another language | `intlFor(locale).formatMessage`                                            |

import type { MessageDescriptor } from '@zelto/translations/message'
import type { ReactNode } from 'react'
import type { IntlShape, PrimitiveType } from 'react-intl'
import { catalogFormatter, type FormatMessage, languageOf } from './catalogFormatter'
import { quoteMessage } from './plainMessage'

const isValidLocale = (locale: string) => {
  try {
    return Intl.getCanonicalLocales(locale).length > 0
  } catch {
    return false
  }
}

/**
 * The formatter for a locale, the same object each time. Without a locale, or for a text that isn't one, it is English. A
 * message that has no translation, or can't be formatted, shows its English text.
 */
export const intlFor = (locale?: string): IntlShape =>
  catalogFormatter(locale && isValidLocale(locale) ? locale : 'en')

/** The language of the texts that a formatter gives: English for a locale without a catalog, such as French. */
export const textLanguage = ({ locale, messages: catalog }: IntlShape) =>
  catalog ? languageOf(locale) : 'en'

/** The formatter for the language that the app shows. Undefined until `ZeltoContext` has rendered for the first time. */
let currentIntl: IntlShape | undefined

/** Sets the language of the functions below. `ZeltoContext` calls it each time it renders. */
export const initTranslationHelpers = (intl: IntlShape) => {
  currentIntl = intl
}

/** The locale of the texts that the app shows; "en" until the first render. */
export const intlLocale = () => currentIntl?.locale ?? 'en'

interface IntlFormatMessage {
  (message: MessageDescriptor | undefined, values?: Record<string, PrimitiveType>): string
  /** With elements among the values, the result is a list of children for a Text. */
  (
    message: MessageDescriptor | undefined,
    values: Record<string, PrimitiveType | ReactNode | ((parts: ReactNode[]) => ReactNode)>,
  ): ReactNode
}

/**
 * The text of a message in the language that the app shows, "" without a message. Before the first render, it is the English
 * text with its placeholders.
 */
export const intlFormatMessage = ((
  message: MessageDescriptor | undefined,
  values?: Record<string, unknown>,
) => {
  if (!message) return ''
  if (!currentIntl) return message.defaultMessage ?? ''
  return (currentIntl.formatMessage as FormatMessage)(message, values)
}) as IntlFormatMessage

let formattedCount = 0

/**
 * Creates a message that already contains its values, for components that take a message but no values. Its text stays in the
 * language that the app shows now.
 *
 * Each message gets an id of its own, by which components such as `NavBar` tell it from others. A component that calls this
 * function therefore keeps the result in a `useMemo`.
 */
export const formatMessageWithValues = (
  message: MessageDescriptor,
  values?: Record<string, PrimitiveType>,
): MessageDescriptor => {
  if (!currentIntl) return message
  formattedCount++
  return {
    id: `formatted-${formattedCount}`,
    defaultMessage: quoteMessage(intlFormatMessage(message, values)),
  }
}
