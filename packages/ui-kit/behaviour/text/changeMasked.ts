import { applyPattern, fitsMask, type Mask } from './mask'
import { digitsOf, isDatePattern, isPhonePattern, readDigits } from './readDigits'

interface Change {
  /** The text in the field before the change. */
  previous: string
  /** The text after the change, as the person or the system has left it. */
  typed: string
  /** Where the cursor is after the change. By default it is at the end. */
  cursor?: number
}

/** A change of the text, as digits. Who types a 7 into "12|34" gives `{ before: '127', unchanged: 2, after: '34' }`. */
interface Edit {
  /** The digits before the cursor. */
  before: string
  /** How many of them, from the first one on, are the same as before the change. */
  unchanged: number
  /** The digits after the cursor. */
  after: string
}

const findEdit = ({ previous, typed, cursor }: Change): Edit => {
  const oldDigits = digitsOf(previous)
  const newDigits = digitsOf(typed)
  const afterCursor = digitsOf(typed.slice(cursor ?? typed.length))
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
 * What is typed into a full field replaces the digits after the cursor, so that people can type a new phone number over the old
 * one. Gives undefined if nothing can be replaced. Dates stay as they are: a digit typed twice by accident would change the
 * next number, and the wrong date would still look right.
 */
const typeOver = (mask: Mask, { previous, typed, cursor = typed.length }: Change): Edit | undefined => {
  const { pattern, accepts } = mask
  const capacity = digitsOf(pattern).length
  const oldDigits = digitsOf(previous)
  const isFull = oldDigits.length === capacity && digitsOf(typed).length > capacity
  if (!isFull || accepts || isDatePattern(pattern)) return undefined

  const before = readDigits(pattern, typed.slice(0, cursor))
  if (before === undefined || before.length > capacity) return undefined
  // No American phone number begins with a 1: this is the country code, and the number follows.
  if (isPhonePattern(pattern) && before === '1') return undefined
  // The old digits are those of `previous`. After fast typing on a slow phone, `typed` still has some that are replaced already.
  const after = oldDigits.slice(before.length)
  const isFilledIn = !digitsOf(typed.slice(cursor)).endsWith(after)
  return isFilledIn ? undefined : { before, unchanged: before.length, after }
}

/**
 * The masked text after a change of the field, and the place for its cursor. New digits that don't fit are left out. Deleting
 * a separator only moves the cursor to its left. A phone number of another country changes nothing.
 */
export const changeMasked = (mask: Mask, change: Change): { text: string; cursor: number } => {
  const { previous, typed } = change
  const typedEdit = findEdit(change)
  // A key adds one digit. Several new ones were pasted or filled in.
  const isPasted = typedEdit.before.length > typedEdit.unchanged + 1
  const edit = typeOver(mask, change) ?? (isPasted ? readPasted(mask, typed, typedEdit) : typedEdit)
  if (!edit) return { text: previous, cursor: previous.length }

  const { before, unchanged, after } = edit
  let start = before
  while (start.length > unchanged && !fitsMask(mask, { beforeCursor: start, afterCursor: after }))
    start = start.slice(0, -1)
  return {
    text: applyPattern(mask.pattern, start + after),
    cursor: applyPattern(mask.pattern, start).length,
  }
}
