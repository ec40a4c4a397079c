import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'

const createRule = (id: string, characters: RegExp, description: MessageDescriptor) => ({
  id,
  description,
  predicate: (text: string) => characters.test(text),
})

/**
 * The rules for passwords, which the password field shows. Letters with accents count neither as uppercase nor as lowercase.
 */
export const passwordValidations = [
  createRule('min', /^.{8}/s, messages.passwordMinLength),
  createRule('minUpper', /[A-Z]/, messages.oneUppercaseCharacter),
  createRule('minLower', /[a-z]/, messages.oneLowercaseCharacter),
  createRule('minNumber', /\d/, messages.minOneNumber),
  createRule('minSpecial', /[!-/:-@[-`{-~]/, messages.minOneSpecialCharacter),
]
