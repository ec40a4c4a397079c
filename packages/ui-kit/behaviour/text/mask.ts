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

/** Whether the digits before and after the cursor fit the mask together. */
export const fits = ({ pattern, accepts = () => true }: Mask, before: string, after = '') => {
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
