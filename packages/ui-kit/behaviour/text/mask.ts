/** The format of a text of digits with separators, such as a phone number or a date. */
export interface Mask {
  /** Each 9 stands for a digit. The other characters are inserted automatically. */
  pattern: string
  /** Whether this text is a valid value, or the beginning of one. */
  accepts?: (text: string) => boolean
}

const digitsOf = (text: string) => text.replace(/\D/g, '')

/** Numbers from address books may have a country code: 1 is left out, others don't fit. */
const readPhone = (text: string) => {
  const digits = digitsOf(text)
  if (digits.length === 11 && digits.startsWith('1')) return digits.slice(1)
  return digits.length > 10 || text.includes('+') ? undefined : digits
}

/** The digits of a date in the order of the mask. Browsers fill in 1980-02-29, people paste 2/29/1980. */
const readDate = (text: string) => {
  const [first = '', second = '', third = ''] = text.match(/\d+/g) ?? []
  const [month, day, year] = first.length === 4 ? [second, third, first] : [first, second, third]
  return day && year.length === 4 ? month.padStart(2, '0') + day.padStart(2, '0') + year : digitsOf(text)
}

/** By pattern: gives the digits of a text that was pasted or filled in, or undefined if it doesn't fit. */
const readers: Record<string, (text: string) => string | undefined> = {
  '999-999-9999': readPhone,
  '99/99/9999': readDate,
}
const read = ({ pattern }: Mask, text: string) => (readers[pattern] ?? digitsOf)(text)

const write = (pattern: string, digits: string) => {
  let text = ''
  let used = 0
  for (const character of pattern) {
    if (used === digits.length) break
    text += character === '9' ? digits[used++] : character
  }
  return text
}

const fits = ({ pattern, accepts = () => true }: Mask, before: string, after = '') => {
  const capacity = pattern.split('9').length - 1
  const count = before.length + after.length
  // While digits are missing, those after the cursor aren't in their final positions and can't be checked.
  return (
    count <= capacity &&
    accepts(write(pattern, before)) &&
    (count < capacity || accepts(write(pattern, before + after)))
  )
}

/** Formats a value with the mask. A value that doesn't fit stays as it is. */
export const showMasked = (mask: Mask, value: string) => {
  const digits = read(mask, value)
  return digits !== undefined && fits(mask, digits) ? write(mask.pattern, digits) : value
}

/**
 * Applies the mask after a person has changed the text from `previous` to `typed`. New digits are taken over as far as
 * they fit, and never replace those after the cursor. A phone number of another country changes nothing.
 */
export const changeMasked = (
  mask: Mask,
  previous: string,
  typed: string,
  cursor = typed.length,
): { text: string; cursor: number } => {
  const before = digitsOf(typed.slice(0, cursor))
  const after = digitsOf(typed.slice(cursor))
  const old = digitsOf(previous)
  // Typing never changes the digits after the cursor. So this text was filled in, and the cursor tells nothing.
  if (!old.endsWith(after)) return changeMasked(mask, previous, typed)
  let unchanged = 0
  while (unchanged < old.length - after.length && before[unchanged] === old[unchanged]) unchanged++
  // Several new digits at once were pasted or filled in.
  if (before.length > unchanged + 1) {
    const digits = read(mask, typed)
    if (digits === undefined) return { text: previous, cursor: previous.length }
    if (digits !== before + after) return changeMasked(mask, '', digits)
  }
  let accepted = before.length
  while (accepted > unchanged && !fits(mask, before.slice(0, accepted), after)) accepted--
  const start = before.slice(0, accepted)
  return { text: write(mask.pattern, start + after), cursor: write(mask.pattern, start).length }
}
