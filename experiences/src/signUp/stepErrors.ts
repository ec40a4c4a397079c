import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { EMAIL_PATTERN, validateEmail } from '@zelto/utils/validation'
import { dobRegex, phoneNumberRegex, verificationCodeRegex } from '../addresses/signUpRegexes'
import { birthdayOf } from './birthdayOf'
import { type AccountValues, type LeadValues, type LoginValues, withPlainApostrophes } from './stepValues'

const NAME = /^[a-z\- ']*$/i
const ANY_PHONE = /^\d{3}-?\d{3}-?\d{4}$/

/** What is wrong with a text that has to be there. */
const errorOf = (text: string, isRight: boolean, error: MessageDescriptor) => {
  if (text && isRight) return undefined
  return intlFormatMessage(text ? error : messages.required)
}

const nameError = (name: string) =>
  errorOf(name.trim(), NAME.test(withPlainApostrophes(name)), messages.enterValidNameString)

export const leadErrors = ({ firstName, lastName, email, agreeTerms }: LeadValues) => ({
  firstName: nameError(firstName),
  lastName: nameError(lastName),
  email: errorOf(email, EMAIL_PATTERN.test(email.trim()), messages.enterValidEmail),
  agreeTerms: agreeTerms ? undefined : intlFormatMessage(messages.required),
})

/** Whoever has an unusual address can still log in with it. */
export const loginErrors = ({ email, password }: LoginValues) => ({
  email: validateEmail(email) ? undefined : intlFormatMessage(messages.enterValidEmail),
  password: errorOf(password, true, messages.required),
})

/** The back end judges the password. */
export const accountErrors = ({ dateOfBirth, mobile, password }: AccountValues) => ({
  dateOfBirth: errorOf(
    dateOfBirth,
    dobRegex.test(dateOfBirth) && !Number.isNaN(Number(birthdayOf(dateOfBirth))),
    messages.invalidDate,
  ),
  mobile: errorOf(mobile, phoneNumberRegex.test(mobile), messages.invalidPhone),
  password: errorOf(password, true, messages.required),
})

export const codeErrors = ({ verificationCode }: { verificationCode: string }) => ({
  verificationCode: errorOf(
    verificationCode,
    verificationCodeRegex.test(verificationCode),
    messages.codeRequiredLength,
  ),
})

export const phoneErrors = ({ phoneNumber }: { phoneNumber: string }) => ({
  phoneNumber: errorOf(phoneNumber, ANY_PHONE.test(phoneNumber), messages.invalidPhone),
})
