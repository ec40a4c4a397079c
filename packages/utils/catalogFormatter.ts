import type { MessageDescriptor } from '@zelto/translations/message'
import { translations } from '@zelto/translations/messages'
import { createIntl, type IntlShape } from 'react-intl'
import { noop } from './noop'
import { formatPlainMessage } from './plainMessage'

const catalogs: Partial<Record<string, Partial<Record<string, string>>>> = translations

/** The language of a locale, "es" for "es-MX". All regions of a language share one catalog. */
export const languageOf = (locale: string) => locale.split('-', 1)[0]!

/** The type of `IntlShape.formatMessage`, but for values of any type. */
export type FormatMessage = (
  message: Partial<MessageDescriptor>,
  values?: Record<string, unknown>,
  options?: Record<string, unknown>,
) => string

/** Calls `create` once for each locale, and returns the same result from then on. */
const cacheByLocale = <Result>(create: (locale: string) => Result) => {
  const results = new Map<string, Result>()
  return (locale: string) => {
    const result = results.get(locale) ?? create(locale)
    results.set(locale, result)
    return result
  }
}

/**
 * react-intl's own formatter. It gets no catalog, because react-intl creates an error for each missing translation, which is
 * slow. `catalogFormatter` looks up the texts instead.
 */
const reactIntlFormatter = cacheByLocale(locale => {
  // Without a region, Spanish is that of Spain, which writes 5.2 as "5,2".
  const localeWithRegion = locale === 'es' ? 'es-US' : locale
  return createIntl({ locale: localeWithRegion, defaultLocale: localeWithRegion, onError: noop })
})

/**
 * Formats messages with the texts of the catalogs. A text without a translation is shown in English.
 *
 * react-intl's own formatter is created only when something needs it, such as a plural, a tag or `formatNumber`. That takes
 * 20 ms, which would delay the start of the app.
 */
export const catalogFormatter = cacheByLocale((locale): IntlShape => {
  const catalog = catalogs[languageOf(locale)]

  const formatMessage: FormatMessage = ({ id = '', defaultMessage = '' }, values, options) => {
    const translation = catalog?.[id]
    const text = translation || defaultMessage
    const plainText = formatPlainMessage(text, values)
    if (plainText !== undefined) return plainText

    // A text without a translation is English, and needs the plural rules of English.
    const formatter = reactIntlFormatter(translation ? locale : 'en')
    return (formatter.formatMessage as FormatMessage)({ id: 'text', defaultMessage: text }, values, options)
  }

  const ownProperties = {
    locale,
    messages: catalog,
    formatMessage,
    $t: formatMessage,
    // `FormattedMessage` always reads it. Without this line, even simple texts would create react-intl's formatter.
    textComponent: undefined,
  } as IntlShape
  // All other properties are read from react-intl's formatter when they are needed. Pass the formatter on as it is: a copy of it
  // (`{ ...intl }`) would have only the properties above.
  return new Proxy(ownProperties, {
    get: (_, name: keyof IntlShape) =>
      name in ownProperties ? ownProperties[name] : reactIntlFormatter(locale)[name],
  })
})
