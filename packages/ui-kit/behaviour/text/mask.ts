import { digitsOf, readDigits } from './readDigits'

/** The format of a text of digits with separators, such as a phone number or a date. */
export interface Mask {
  /** Each 9 stands for a digit. The separators between them are inserted automatically: "999-999-9999". */
  pattern: string
  /** Whether a formatted text is valid, or can still become so when more is typed. Without it, all digits are. */
  accepts?: (text: string) => boolean
}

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

/** Whether the digits before and after the cursor fit the mask together. */
const fits = ({ pattern, accepts = () => true }: Mask, before: string, after = '') => {
  const capacity = pattern.split('9').length - 1
  const count = before.length + after.length
  if (count > capacity || !accepts(applyPattern(pattern, before))) return false
  // While digits are missing, those after the cursor aren't in their final places yet, and can't be checked.
  return count < capacity || accepts(applyPattern(pattern, before + after))
}

/** Formats a value with the mask. A value that doesn't fit is shown as it is. */
export const showMasked = (mask: Mask, value: string) => {
  const digits = readDigits(mask.pattern, value)
  return digits !== undefined && fits(mask, digits) ? applyPattern(mask.pattern, digits) : value
}

/** A change of the text, as digits. */
interface Edit {
  /** The digits before the cursor, of which the first `unchanged` ones were there already. */
  before: string
  unchanged: number
  /** The digits after the cursor. */
  after: string
}

const findEdit = (previous: string, typed: string, cursor: number): Edit => {
  const oldDigits = digitsOf(previous)
  const newDigits = digitsOf(typed)
  const afterCursor = digitsOf(typed.slice(cursor))
  // Typing leaves the digits after the cursor as they are. If they differ, the system has filled in the whole text, and
  // has put the cursor anywhere.
  const after = oldDigits.endsWith(afterCursor) ? afterCursor : ''
  const before = newDigits.slice(0, newDigits.length - after.length)

  const oldBefore = oldDigits.slice(0, oldDigits.length - after.length)
  let unchanged = 0
  while (unchanged < oldBefore.length && before[unchanged] === oldBefore[unchanged]) unchanged++
  return { before, unchanged, after }
}

/**
 * Reads a text that was pasted or filled in. If its digits need another order, or some are left out, it replaces
 * everything.
 */
const readPasted = ({ pattern }: Mask, typed: string, edit: Edit): Edit | undefined => {
  const digits = readDigits(pattern, typed)
  if (digits === undefined) return undefined
  return digits === edit.before + edit.after ? edit : { before: digits, unchanged: 0, after: '' }
}

/**
 * The masked text and its cursor after a person has changed the field from `previous` to `typed`. New digits that don't
 * fit are left out; they never push out the digits after the cursor. A phone number of another country changes nothing.
 */
export const changeMasked = (
  mask: Mask,
  previous: string,
  typed: string,
  cursor = typed.length,
): { text: string; cursor: number } => {
  const typedEdit = findEdit(previous, typed, cursor)
  // A key adds one digit. Several new ones were pasted or filled in.
  const isPasted = typedEdit.before.length > typedEdit.unchanged + 1
  const edit = isPasted ? readPasted(mask, typed, typedEdit) : typedEdit
  if (!edit) return { text: previous, cursor: previous.length }

  const { before, unchanged, after } = edit
  let accepted = before.length
  while (accepted > unchanged && !fits(mask, before.slice(0, accepted), after)) accepted--
  const start = before.slice(0, accepted)
  return {
    text: applyPattern(mask.pattern, start + after),
    cursor: applyPattern(mask.pattern, start).length,
  }
}
