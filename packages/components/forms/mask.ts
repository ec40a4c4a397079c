/** A text of digits with something between them, such as a phone number or a date. */
export interface Mask {
  /** Each 9 takes a digit. Everything else comes in by itself. */
  pattern: string
  /** Whether a value can begin with this text, or be it. */
  accepts?: (text: string) => boolean
}

// Numbers from the address book may bring their country code, for which no mask has a place.
const digitsOf = (text: string) => text.replace(/^\s*\+1|\D/g, '')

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
export const showMasked = (mask: Mask, value: string) =>
  fits(mask, digitsOf(value)) ? write(mask.pattern, digitsOf(value)) : value

/**
 * What becomes of a masked text when a person has changed it to `typed`, and where the cursor stands then.
 * What was typed or pasted goes in digit by digit as far as it fits, and pushes out nothing that was there.
 */
export const changeMasked = (mask: Mask, was: string, typed: string, cursor = typed.length) => {
  const before = digitsOf(typed.slice(0, cursor))
  const after = digitsOf(typed.slice(cursor))
  const old = digitsOf(was)
  let kept = 0
  while (kept < old.length - after.length && before[kept] === old[kept]) kept++
  let taken = before.length
  while (taken > kept && !fits(mask, before.slice(0, taken), after)) taken--
  const start = before.slice(0, taken)
  return { text: write(mask.pattern, start + after), cursor: write(mask.pattern, start).length }
}
