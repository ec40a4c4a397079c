import { addSeparators, digitsOf, isDate, type Mask, showMasked } from './mask'

interface Change {
  /** The text in the field before the change. */
  previous: string
  /** The text after the change, as the person or the system has left it. */
  typed: string
  /** Where the cursor is after the change. By default it is at the end. */
  cursor?: number
}

/**
 * The text of a masked field after a change, and the place for its cursor. The field only adds separators: digits that don't fit
 * stand there without them, so that the person sees what the form refuses.
 */
export const changeMasked = (mask: Mask, { previous, typed, cursor = typed.length }: Change) => {
  const oldDigits = digitsOf(previous)
  const newDigits = digitsOf(typed)
  const afterCursor = digitsOf(typed.slice(cursor))
  // Typing leaves the digits after the cursor as they are. If they differ, the system has filled in the whole text, and has put
  // the cursor anywhere.
  const countAfter = oldDigits.endsWith(afterCursor) ? afterCursor.length : 0

  // A key changes only the last digit before the cursor. Only pasted dates are put in order: otherwise 10/20/2001 would become 01/20/2001
  // when its first 0 is deleted.
  const beforeCursor = newDigits.slice(0, newDigits.length - countAfter)
  const isPasted = !oldDigits.startsWith(beforeCursor.slice(0, -1))
  const separators = isDate(mask) ? /\D/g : /[^\d+ ]/g
  const text = (isPasted && addSeparators(mask, typed)) || showMasked(mask, typed.replace(separators, ''))

  // Left of a separator, so that the next backspace deletes a digit.
  const textAfterCursor = new RegExp(`([^\\d+]*[\\d+]){${countAfter}}$`)
  return { text, cursor: text.replace(textAfterCursor, '').length }
}
