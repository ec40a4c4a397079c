export const digitsOf = (text: string) => text.replace(/\D/g, '')

/** The ten digits of an American phone number, without its country code 1. Numbers of other countries give undefined. */
const readPhone = (text: string) => {
  const digits = digitsOf(text)
  if (digits.length === 11 && digits.startsWith('1')) return digits.slice(1)
  return digits.length > 10 || text.includes('+') ? undefined : digits
}

/** The digits of a date as month, day and year. Browsers fill in 1980-02-29, and people paste 2/29/1980. */
const readDate = (text: string) => {
  const [first = '', second = '', third = ''] = text.match(/\d+/g) ?? []
  const [month, day, year] = first.length === 4 ? [second, third, first] : [first, second, third]
  const isComplete = !!day && year.length === 4
  return isComplete ? month.padStart(2, '0') + day.padStart(2, '0') + year : digitsOf(text)
}

/**
 * How to read a text for the mask with this pattern. For a pattern without a row, all digits of the text are taken in their order.
 * A new pattern for dates needs a row: with "99-99-9999" a date pasted as 2/29/1980 would become 22-91-980.
 */
const READERS: Partial<Record<string, (text: string) => string | undefined>> = {
  '999-999-9999': readPhone,
  '99/99/9999': readDate,
}

/**
 * The digits of a text that somebody else has formatted, because it was pasted, filled in or stored, in the order in
 * which the pattern of a mask needs them. Undefined means that the text is something else than the pattern asks for.
 */
export const readDigits = (pattern: string, text: string) => (READERS[pattern] ?? digitsOf)(text)

export const isDatePattern = (pattern: string) => READERS[pattern] === readDate

export const isPhonePattern = (pattern: string) => READERS[pattern] === readPhone
