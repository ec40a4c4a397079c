import { readDigits } from './readDigits'

/** The format of a text of digits with separators, such as a phone number or a date. */
export interface Mask {
  /** Each 9 stands for a digit. The separators between them are inserted automatically: "999-999-9999". */
  pattern: string
  /** Whether a formatted text is valid, or can still become so when more is typed. By default every text is. */
  accepts?: (text: string) => boolean
}

/** Puts digits into the pattern, which ends after the last of them: "1234" gives "123-4". */
export const applyPattern = (pattern: string, digits: string) => {
  let text = ''
  let used = 0
  for (const character of pattern) {
    if (used === digits.length) break
    text += character === '9' ? digits[used++] : character
  }
  return text
}

/** Digits without separators. */
interface Digits {
  beforeCursor: string
  afterCursor: string
}

/** Whether the mask has room for the digits, and accepts them. */
export const fitsMask = ({ pattern, accepts = () => true }: Mask, { beforeCursor, afterCursor }: Digits) => {
  const capacity = pattern.split('9').length - 1
  const count = beforeCursor.length + afterCursor.length
  if (count > capacity || !accepts(applyPattern(pattern, beforeCursor))) return false
  // While digits are missing, those after the cursor aren't in their final places yet, and can't be checked.
  return count < capacity || accepts(applyPattern(pattern, beforeCursor + afterCursor))
}

/** Formats a value with the mask. A value that doesn't fit is shown as it is. */
export const showMasked = (mask: Mask, value: string) => {
  const digits = readDigits(mask.pattern, value)
  if (digits === undefined || !fitsMask(mask, { beforeCursor: digits, afterCursor: '' })) return value
  return applyPattern(mask.pattern, digits)
}
