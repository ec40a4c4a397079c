import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { addressErrors } from '../addresses/addressErrors'
import { poBoxRegex } from '../addresses/signUpRegexes'

interface Values {
  shippingAddress?: Partial<Record<'street' | 'aptUnit' | 'city' | 'state' | 'zip', string>>
  [question: string]: unknown
}

const poBoxError = (line = '') =>
  poBoxRegex.test(line) ? undefined : intlFormatMessage(messages['supplyForms.error.poBox'])

/** `asked` are the yes-or-no questions on show. */
export const validateStarterKit =
  (asked: string[]) =>
  ({ shippingAddress = {}, ...answers }: Values) => {
    const errors = addressErrors(shippingAddress)
    const required = intlFormatMessage(messages['supplyForms.error.answerRequired'])
    return {
      ...Object.fromEntries(
        asked
          .filter(question => !['true', 'false'].includes(String(answers[question])))
          .map(question => [question, required]),
      ),
      shippingAddress: {
        ...errors,
        street: errors.street ?? poBoxError(shippingAddress.street),
        aptUnit: poBoxError(shippingAddress.aptUnit),
      },
    }
  }
