/*
 * Checks how messages become texts: the choice of the language, the fallback to English, and the
 * quoting of texts that are formatted twice. The helpers without a locale share one current
 * formatter in their module, which `initTranslationHelpers` sets and nothing here resets. The
 * order of the tests therefore matters: the one for the time before a language is set has to run
 * before the first that sets one.
 */
import { messages } from '@zelto/translations/messages'
import {
  formatMessageWithValues,
  initTranslationHelpers,
  intlFor,
  intlFormatMessage,
  intlLocale,
} from './messages'
import { formatZeltoMessageOrString, isMessageEmptyCreator, isZeltoIntlMessage } from './zeltoMessage'

const days = { id: 'days', defaultMessage: '{n, plural, one {# day} other {# days}} for {name}' }

test('before a language is set the helpers give the English text as it is', () => {
  expect([intlFormatMessage(days, { n: 1 }), intlFormatMessage(undefined), intlLocale()]).toEqual([
    days.defaultMessage,
    '',
    'en',
  ])
  // Without a formatter the very same object comes back, with its placeholders and its own id.
  expect(formatMessageWithValues(days, { n: 1 })).toBe(days)
})

// An apostrophe quotes only in front of a special character such as a brace, so the one in "It's"
// is plain text. The quote before the second `{name}` is never closed and runs to the end, where
// the doubled apostrophe still gives a single one. In the last row, the values inside the record
// win over those passed beside it.
test.each([
  ['a translation', 'es', messages.cancel, undefined, 'Cancelar'],
  [
    'an empty translation',
    'es',
    messages.lockedInsightMissingCurrent,
    { category: 'weight' },
    'No weight readings in last 7 days. Log a reading to unlock trends.',
  ],
  ['no translation', 'es', days, { n: 1, name: 'Ana' }, '1 day for Ana'],
  ['a language without texts', 'fr', days, { n: 0, name: 'Ana' }, '0 days for Ana'],
  ['a value too few', 'en', days, { n: 1 }, days.defaultMessage],
  ['a stray brace', 'es', { id: 'in no catalog', defaultMessage: 'a { b' }, undefined, 'a { b'],
  [
    'apostrophes, of which some quote',
    'en',
    { id: 'in no catalog', defaultMessage: "It's '{name}', not '{name}, isn''t it?" },
    { name: 'Ana' },
    "It's {name}, not {name}, isn't it?",
  ],
  ['no text', 'en', { id: 'in no catalog', defaultMessage: '' }, undefined, ''],
  ['no message', 'en', undefined, undefined, ''],
  ['a plain text', 'en', 'Hello {name}', { name: 'Ana' }, 'Hello {name}'],
  ['a number', 'en', 0 as never, undefined, '0'],
  ['own values', 'en', { message: days, values: { n: 2, name: 'Ben' } }, { n: 1 }, '2 days for Ben'],
])('%s', (_, locale, message, values, text) => {
  // Falling back to English is an expected case, so it must not write an error to the console
  // either.
  const log = jest.spyOn(console, 'error')
  const { formatZeltoMessage } = formatZeltoMessageOrString(intlFor(locale))
  expect(formatZeltoMessage(message, values)).toBe(text)
  expect(log).not.toHaveBeenCalled()
})

test.each(['es', 'es-MX'])(
  '%s has Spanish words and plurals, and the numbers of the United States',
  locale => {
    const { formatMessage, formatNumber } = intlFor(locale)
    expect([1, 2].map(time => formatMessage(messages.genericTimeToComplete, { time }))).toEqual([
      '1 minuto para completar',
      '2 minutos para completar',
    ])
    // By its own rules, `es` would write a decimal comma.
    expect(formatNumber(1234.5)).toBe('1,234.5')
  },
)

test('there is one formatter for a language, and English for what names none', () => {
  expect(intlFor('es')).toBe(intlFor('es'))
  // "en_US" has an underscore, which `Intl.getCanonicalLocales` rejects with an exception, so it
  // counts as no locale. French is valid and keeps its name, though its texts are English.
  expect(['fr', '', undefined, 'en_US'].map(locale => intlFor(locale).locale)).toEqual([
    'fr',
    'en',
    'en',
    'en',
  ])
})

test.each(['', "it's < 70", '{name}', '<b>it</b>', "''", "'{'", "a } '' {b", "<a'", "'}"])(
  'a message made of the text "%s" gives exactly that text in every language',
  text => {
    // Needed for the next step: without a current formatter, the message would come back with
    // `{text}` still in it.
    initTranslationHelpers(intlFor('es'))
    const made = formatMessageWithValues({ id: 'in no catalog', defaultMessage: '{text}' }, { text })
    // The made message is parsed again as a pattern, so braces, apostrophes and tags in the text
    // have to be quoted to come out unchanged.
    expect(['en', 'es'].map(locale => intlFor(locale).formatMessage(made))).toEqual([text, text])
  },
)

// Blanks alone count as empty, but the number 0 doesn't, though it is falsy.
test.each([
  [undefined, true],
  ['', true],
  [' ', true],
  [messages.emptyString, true],
  [{ message: messages.emptyString }, true],
  [messages.cancel, false],
  ['text', false],
  [0 as never, false],
])('%j is empty: %p', (message, empty) => {
  expect(isMessageEmptyCreator(intlFor('es'))(message)).toBe(empty)
})

test('only records with a message or an id are messages', () => {
  const values = [days, { message: days }, 'text', undefined, null, {}, { id: '' }]
  expect(values.map(isZeltoIntlMessage)).toEqual([true, true, false, false, false, false, false])
})

test('the texts of enrollment show in Spanish as soon as their code has come', async () => {
  // Taken before the import on purpose: the same formatter has to find the translations that are
  // added later.
  const { formatMessage } = intlFor('es')
  const message = { id: 'getInTouch', defaultMessage: 'How should we get in touch?' }
  expect(formatMessage(message)).toBe(message.defaultMessage)
  // Loading this module adds its texts. A static import at the top would run before the tests, and
  // the English text expected above would already be Spanish.
  await import('@zelto/translations/enrollment')
  expect(formatMessage(message)).toBe('¿Cómo podemos comunicarnos con usted?')
})
