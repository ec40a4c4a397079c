/** A text of digits with something between them, such as a phone number or a date. */
export interface Mask {
  /** Each 9 takes a digit. Everything else comes in by itself. */
  pattern: string
  /** Whether a value can begin with this text, or be it. */
  accepts?: (text: string) => boolean
}

const digitsOf = (text: string) => text.replace(/\D/g, '')

/** Address books write the country code too. */
const readPhone = (text: string) => {
  const digits = digitsOf(text)
  if (digits.length === 11 && digits.startsWith('1')) return digits.slice(1)
  return digits.length > 10 || text.includes('+') ? undefined : digits
}

/** Month, day and year, for which browsers fill in 1980-02-29 and people write 2/29/1980. */
const readDate = (text: string) => {
  const [first = '', second = '', third = ''] = text.match(/\d+/g) ?? []
  const [month, day, year] = first.length === 4 ? [second, third, first] : [first, second, third]
  return day && year.length === 4 ? month.padStart(2, '0') + day.padStart(2, '0') + year : digitsOf(text)
}

/** How to read a text that wasn't typed into the mask: the digits for it, or undefined if it has no place there. */
const readers: Record<string, (text: string) => string | undefined> = {
  '999-999-9999': readPhone,
  '99/99/9999': readDate,
}
const read = ({ pattern }: Mask, text: string) => (readers[pattern] ?? digitsOf)(text)

const write = (pattern: string, digits: string) => {
  let text = ''
  let used = 0
  for (const place of pattern) {
    if (used === digits.length) break
    text += place === '9' ? digits[used++] : place
  }
  return text
}

const fits = ({ pattern, accepts = () => true }: Mask, before: string, after = '') => {
  const room = pattern.split('9').length - 1
  const count = before.length + after.length
  // As long as digits are missing, those after the cursor stand in places that aren't theirs.
  return (
    count <= room &&
    accepts(write(pattern, before)) &&
    (count < room || accepts(write(pattern, before + after)))
  )
}

/** A value as the mask writes it; one that isn't made for the mask stays as it is. */
export const showMasked = (mask: Mask, value: string) => {
  const digits = read(mask, value)
  return digits !== undefined && fits(mask, digits) ? write(mask.pattern, digits) : value
}

/**
 * What becomes of a masked text when a person has changed it to `typed`, and where the cursor stands then.
 * What was typed or pasted goes in digit by digit as far as it fits, and pushes out nothing that was there. The number
 * of another country changes nothing.
 */
export const changeMasked = (
  mask: Mask,
  was: string,
  typed: string,
  cursor = typed.length,
): { text: string; cursor: number } => {
  const before = digitsOf(typed.slice(0, cursor))
  const after = digitsOf(typed.slice(cursor))
  const old = digitsOf(was)
  // Nobody changes what stands after the cursor. A system that fills in a text leaves the cursor anywhere.
  if (!old.endsWith(after)) return changeMasked(mask, was, typed)
  let kept = 0
  while (kept < old.length - after.length && before[kept] === old[kept]) kept++
  // Several digits at once were pasted or filled in.
  if (before.length > kept + 1) {
    const digits = read(mask, typed)
    if (digits === undefined) return { text: was, cursor: was.length }
    if (digits !== before + after) return changeMasked(mask, '', digits)
  }
  let taken = before.length
  while (taken > kept && !fits(mask, before.slice(0, taken), after)) taken--
  const start = before.slice(0, taken)
  return { text: write(mask.pattern, start + after), cursor: write(mask.pattern, start).length }
}
