import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'

const contains = (id: string, characters: RegExp, description: MessageDescriptor) => ({
  id,
  description,
  predicate: (text: string) => characters.test(text),
})

/** What a good password has. Letters with accents count for none of it. */
export const passwordValidations = [
  contains('min', /^.{8}/s, messages.passwordMinLength),
  contains('minUpper', /[A-Z]/, messages.oneUppercaseCharacter),
  contains('minLower', /[a-z]/, messages.oneLowercaseCharacter),
  contains('minNumber', /\d/, messages.minOneNumber),
  contains('minSpecial', /[!-/:-@[-`{-~]/, messages.minOneSpecialCharacter),
]
