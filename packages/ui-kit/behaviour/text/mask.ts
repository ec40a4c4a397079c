/** The format of a text of digits with separators, such as a phone number or a date. */
export interface Mask {
  /** Each 9 stands for a digit. The separators between them are inserted automatically: "999-999-9999". */
  pattern: string
  /** Whether a formatted text is valid, or can still become so when more is typed. By default every text is. */
  accepts?: (text: string) => boolean
}

/** The text without its separators. The "+" in front of a country code counts as a digit. */
export const digitsOf = (text: string) => text.replace(/[^\d+]/g, '')

/**
 * The country code before a whole American number. Without its "+" it is one only before a number whose area code and next three digits each
 * begin with 2 to 9.
 */
const COUNTRY_CODE = /^(\+1(?=\d{10}$)|1(?=[2-9]\d{2}[2-9]\d{6}$))/

export const isDate = ({ pattern }: Mask) => pattern.includes('/')

/**
 * Writes a whole date as 02/09/1980. Browsers fill in 1980-02-09, which servers store perhaps with a time, and people paste 2/9/1980. Any
 * other text stays as it is.
 */
const readDate = (text: string) =>
  text
    .replace(/^\s*(\d{4})\D(\d\d?)\D(\d\d?)(T.*|\s*)$/, '$2/$3/$1')
    .replace(/^\s*(\d\d?)\D(\d\d?)\D(\d{4})\s*$/, (_, month: string, day: string, year: string) =>
      [month.padStart(2, '0'), day.padStart(2, '0'), year].join('/'),
    )

/** Puts digits into the pattern, which ends after the last of them: "1234" gives "123-4". */
const applyPattern = (pattern: string, digits: string) => {
  let text = ''
  let used = 0
  for (const character of pattern) {
    if (used === digits.length) break
    text += character === '9' ? digits[used++] : character
  }
  return text
}

/** The text with the separators of the mask, or undefined if its digits don't fit the mask. */
export const addSeparators = (mask: Mask, text: string) => {
  const { pattern, accepts = () => true } = mask
  const digits = digitsOf(isDate(mask) ? readDate(text) : text).replace(COUNTRY_CODE, '')
  const formatted = applyPattern(pattern, digits)
  const hasRoom = digitsOf(formatted) === digits && !digits.includes('+')
  return hasRoom && accepts(formatted) ? formatted : undefined
}

/** Formats a value with the mask. A value that doesn't fit is shown as it is. */
export const showMasked = (mask: Mask, value: string) => addSeparators(mask, value) ?? value
