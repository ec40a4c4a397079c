// The validation of the forms in the sign-up. Each function returns the errors by the names of the fields, undefined for a
// field without one.

import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { EMAIL_PATTERN, validateEmail } from '@zelto/utils/validation'
import { dobRegex, phoneNumberRegex, verificationCodeRegex } from '../addresses/signUpRegexes'
import { birthdayOf } from './birthdayOf'
import { type AccountValues, type LeadValues, type LoginValues, withPlainApostrophes } from './stepValues'

/**
 * The characters that the enrollment portal accepts in names. It rejects all others, also letters with accents, so the form
 * can't accept them either: José has to type "Jose".
 */
const NAME_PATTERN = /^[a-z\- ']*$/i
/** Also without hyphens, since the field may start with a stored number. */
const STORED_PHONE_PATTERN = /^\d{3}-?\d{3}-?\d{4}$/

interface Check {
  isValid: boolean
  /** The error for a text that isn't valid. An empty text gets "Required" instead. */
  error: MessageDescriptor
}

const checkRequiredText = (text: string, { isValid, error }: Check) => {
  if (!text) return intlFormatMessage(messages.required)
  return isValid ? undefined : intlFormatMessage(error)
}

const checkName = (name: string) =>
  checkRequiredText(name.trim(), {
    isValid: NAME_PATTERN.test(withPlainApostrophes(name)),
    error: messages.enterValidNameString,
  })

const checkPassword = (password: string) => (password ? undefined : intlFormatMessage(messages.required))

export const validateLead = ({ firstName, lastName, email, agreeTerms }: LeadValues) => ({
  firstName: checkName(firstName),
  lastName: checkName(lastName),
  email: checkRequiredText(email, {
    isValid: EMAIL_PATTERN.test(email.trim()),
    error: messages.enterValidEmail,
  }),
  agreeTerms: agreeTerms ? undefined : intlFormatMessage(messages.required),
})

/** Less strict about the email address than `validateLead`, so that nobody is kept from an account that exists. */
export const validateLogin = ({ email, password }: LoginValues) => ({
  email: validateEmail(email) ? undefined : intlFormatMessage(messages.enterValidEmail),
  password: checkPassword(password),
})

/** Accepts every password. The field shows the rules for a good one, but only the back end enforces them. */
export const validateAccount = ({ dateOfBirth, mobile, password }: AccountValues) => ({
  dateOfBirth: checkRequiredText(dateOfBirth, {
    isValid: dobRegex.test(dateOfBirth) && !Number.isNaN(Number(birthdayOf(dateOfBirth))),
    error: messages.invalidDate,
  }),
  mobile: checkRequiredText(mobile, {
    isValid: phoneNumberRegex.test(mobile),
    error: messages.invalidPhone,
  }),
  password: checkPassword(password),
})

export const validateCode = ({ verificationCode }: { verificationCode: string }) => ({
  verificationCode: checkRequiredText(verificationCode, {
    isValid: verificationCodeRegex.test(verificationCode),
    error: messages.codeRequiredLength,
  }),
})

export const validatePhone = ({ phoneNumber }: { phoneNumber: string }) => ({
  phoneNumber: checkRequiredText(phoneNumber, {
    isValid: STORED_PHONE_PATTERN.test(phoneNumber),
    error: messages.invalidPhone,
  }),
})
