import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { addressErrors } from '../addresses/addressErrors'
import { poBoxRegex } from '../addresses/signUpRegexes'

interface Values {
  shippingAddress?: Partial<Record<'street' | 'aptUnit' | 'city' | 'state' | 'zip', string>>
  [question: string]: unknown
}

/**
 * Returns an error for a line that names a post-office box, to which parcel services don't deliver. `poBoxRegex` matches all
 * other lines.
 */
const poBoxError = (line = '') =>
  poBoxRegex.test(line) ? undefined : intlFormatMessage(messages['supplyForms.error.poBox'])

/**
 * Returns the function that validates the form. It gives an error for each of these yes-or-no questions without an answer,
 * and for each wrong part of the address.
 */
export const validateStarterKit =
  (requiredQuestions: string[]) =>
  ({ shippingAddress = {}, ...answers }: Values) => {
    const errors = addressErrors(shippingAddress)
    const required = intlFormatMessage(messages['supplyForms.error.answerRequired'])
    return {
      ...Object.fromEntries(
        requiredQuestions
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
