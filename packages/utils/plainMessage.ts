// The small part of ICU message syntax that most texts need. react-intl formats all others.

/** `{name}`: an argument without a format. */
const ARGUMENT = /\{\s*(\w+)\s*\}/g
/** In ICU syntax an apostrophe quotes only when it stands before one of these characters. In "it's" it is part of the text. */
const QUOTE = /'['{}<>]/

/**
 * Formats a text whose only syntax are arguments, such as "Hello {name}". Returns undefined for any other text: for plurals,
 * tags and quotes, and for an argument whose value isn't a string or a number.
 */
export const formatPlainMessage = (text: string, values: Record<string, unknown> = {}) => {
  const textWithoutArguments = text.replace(ARGUMENT, '')
  if (/[{<]/.test(textWithoutArguments) || QUOTE.test(text)) return undefined

  const isPlainValue = (name: string) => ['string', 'number'].includes(typeof values[name])
  const names = [...text.matchAll(ARGUMENT)].map(([, name]) => name!)
  if (!names.every(isPlainValue)) return undefined

  return text.replace(ARGUMENT, (_, name: string) => String(values[name]))
}

/**
 * Escapes a text, so that formatting it as a message gives exactly this text: "it's < 70" becomes "it''s '< 70'". Each apostrophe
 * is doubled, and everything from the first special character on is put between two single ones.
 */
export const quoteMessage = (text: string) => {
  const needsNoEscaping = formatPlainMessage(text) === text
  if (needsNoEscaping) return text
  return text.replaceAll("'", "''").replace(/[{}<>].*/s, "'$&'")
}
