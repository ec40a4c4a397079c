import type { MessageDescriptor, ZeltoIntlMessage } from '@zelto/translations/message'
import { messages, translations } from '@zelto/translations/messages'
import type { ReactNode } from 'react'
import { createIntl, type IntlShape, type PrimitiveType } from 'react-intl'

type Values = Record<string, unknown>
type Options = Record<string, unknown>

/** The type of a formatter's `formatMessage`, but for values of any type. */
type FormatMessage = (message: Partial<MessageDescriptor>, values?: Values, options?: Options) => string

const catalogs: Partial<Record<string, Partial<Record<string, string>>>> = translations

/** "es" for "es-MX": there is one catalog for all regions of a language. */
const languageOf = (locale: string) => locale.split('-', 1)[0]!

const ARGUMENT = /\{\s*(\w+)\s*\}/g
/** Only before these characters does an apostrophe quote; elsewhere it belongs to the text. */
const QUOTE = /'['{}<>]/

/** Fills in the arguments of a simple text. Gives undefined for one that needs react-intl, for plurals or tags. */
const fillIn = (text: string, values: Values = {}) => {
  if (QUOTE.test(text) || /[{<]/.test(text.replace(ARGUMENT, ''))) return undefined
  const names = [...text.matchAll(ARGUMENT)].map(([, name]) => name!)
  return names.every(name => ['string', 'number'].includes(typeof values[name]))
    ? text.replace(ARGUMENT, (_, name: string) => String(values[name]))
    : undefined
}

const createIntlFor = (locale: string): IntlShape => {
  const catalog = catalogs[languageOf(locale)]
  // Without a region Spanish is that of Spain, where 5.2 reads "5,2".
  const region = locale === 'es' ? 'es-US' : locale
  let created: IntlShape | undefined
  // Created when first needed: it would delay the start of the app by 20 ms, and few texts need it. It has no catalog,
  // because react-intl creates a costly error for each missing translation: `formatMessage` finds the texts instead.
  const intl = () => (created ??= createIntl({ locale: region, defaultLocale: region, onError: () => {} }))
  const formatMessage: FormatMessage = ({ id = '', defaultMessage = '' }, values, options) => {
    const translated = catalog?.[id]
    const text = translated || defaultMessage
    // Most texts have no more than plain arguments.
    const filled = fillIn(text, values)
    if (filled !== undefined) return filled
    // A text without a translation is English, and needs the plural rules of English.
    const { formatMessage: format } = translated || locale === 'en' ? intl() : intlFor('en')
    return (format as FormatMessage)({ id: 'text', defaultMessage: text }, values, options)
  }
  const overrides = {
    locale,
    messages: catalog,
    formatMessage,
    $t: formatMessage,
    // Every FormattedMessage reads this, also for a simple text.
    textComponent: undefined,
  } as IntlShape
  return new Proxy(overrides, {
    get: (_, name: keyof IntlShape) => (name in overrides ? overrides : intl())[name],
  })
}

const isLanguage = (locale: string) => {
  try {
    return Intl.getCanonicalLocales(locale).length > 0
  } catch {
    return false
  }
}

const formatters = new Map<string, IntlShape>()

/**
 * The formatter for a language, created only once. It shows missing translations in English, and texts that can't be
 * formatted as they are.
 */
export const intlFor = (locale?: string): IntlShape => {
  const language = locale && isLanguage(locale) ? locale : 'en'
  const intl = formatters.get(language) ?? createIntlFor(language)
  formatters.set(language, intl)
  return intl
}

/** The language of the formatter's texts: English if there is no catalog for the person's own. */
export const textLanguage = ({ locale, messages: catalog }: IntlShape) =>
  catalog ? languageOf(locale) : 'en'

// The formatter of the current language, for code outside components.
let current: IntlShape | undefined

export const initTranslationHelpers = (intl: IntlShape) => {
  current = intl
}

export const intlLocale = () => current?.locale ?? 'en'

interface IntlFormatMessage {
  (message: MessageDescriptor | undefined, values?: Record<string, PrimitiveType>): string
  /** With elements among the values, the result is a list of children for a Text. */
  (
    message: MessageDescriptor | undefined,
    values: Record<string, PrimitiveType | ReactNode | ((parts: ReactNode[]) => ReactNode)>,
  ): ReactNode
}

export const intlFormatMessage = ((message: MessageDescriptor | undefined, values?: Values) =>
  message && current
    ? (current.formatMessage as FormatMessage)(message, values)
    : (message?.defaultMessage ?? '')) as IntlFormatMessage

/** Escapes a text, so that formatting it as a message gives exactly this text. */
const quote = (text: string) => {
  if (!/\{|<[a-z/]|'['{}<>]/i.test(text)) return text
  const doubled = text.replaceAll("'", "''")
  const start = doubled.search(/[{}<>]/)
  return start < 0 ? doubled : `${doubled.slice(0, start)}'${doubled.slice(start)}'`
}

let formatted = 0

/** For components that take a message but no values: makes a new message of the formatted text. */
export const formatMessageWithValues = (
  message: MessageDescriptor,
  values?: Record<string, PrimitiveType>,
): MessageDescriptor =>
  current
    ? { id: `formatted-${++formatted}`, defaultMessage: quote(intlFormatMessage(message, values)) }
    : message

/** A message with an id, not a plain text. */
export type MessageRecord = Exclude<ZeltoIntlMessage, string>

export const isZeltoIntlMessage = (value: unknown): value is MessageRecord => {
  const { id, message } = (value ?? {}) as { id?: unknown; message?: unknown }
  return !!(id || message)
}

export const getMessageId = (message: MessageRecord) => ('id' in message ? message.id : message.message.id)

/** The arguments for a formatter's `formatMessage`. */
export const translationMessageToArgs = (
  message: MessageRecord,
  values?: Values,
): Parameters<FormatMessage> =>
  'message' in message && !('id' in message)
    ? [message.message, message.values, message.options]
    : [message as MessageDescriptor, values]

export const formatMessageCreator =
  (intl: IntlShape) =>
  (message: ZeltoIntlMessage | undefined, values?: Values): string => {
    // A back end may send one where a text is expected.
    if (typeof message === 'number') return String(message)
    if (!message || typeof message === 'string') return message ?? ''
    return (intl.formatMessage as FormatMessage)(...translationMessageToArgs(message, values))
  }

export const formatZeltoMessageOrString = (intl: IntlShape) => ({
  formatZeltoMessage: formatMessageCreator(intl),
})

export const safeIntlFormatMessage = (intl: IntlShape) => ({
  safeFormatMessage: (message: MessageDescriptor | undefined, values?: Values, options?: Options) =>
    message ? (intl.formatMessage as FormatMessage)(message, values, options) : '',
})

/** Forms use the message `emptyString`, a single space, where they have no text. */
export const isMessageEmptyCreator = (intl: IntlShape) => {
  const format = formatMessageCreator(intl)
  return (message: ZeltoIntlMessage | undefined) =>
    !message || format(message) === format(messages.emptyString)
}
