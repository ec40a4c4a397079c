import { showMasked } from '@zelto/ui-kit/behaviour/text/mask'
import { parseDate } from '@zelto/utils/dates'
import { type QuestionKind } from './FormRules'

const isWholePhone = (text: string) =>
  /^\d{3}-\d{3}-\d{4}$/.test(showMasked({ pattern: '999-999-9999' }, text))

const isWholeDate = (text: string) => {
  const date = parseDate(showMasked({ pattern: '99/99/9999' }, text), 'MM/dd/yyyy', new Date())
  // The year of a text that is no date is NaN. With half a year, such as 198, it isn't whole yet.
  return date.getFullYear() >= 1900
}

/**
 * The questions whose fields have a mask. A field shows whatever is typed, and the server's own rules often only count the
 * characters. So these checks refuse what is no whole number or date, as the field shows the answer.
 */
export const maskedKinds = {
  phone: { answerType: 'text', builtInCheck: { passes: isWholePhone, message: 'phone' } },
  date: { answerType: 'text', builtInCheck: { passes: isWholeDate, message: 'date' } },
} satisfies Record<string, QuestionKind>
