import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { EMAIL_PATTERN } from '@zelto/utils/validation'
import { contactEditMessages } from './contactEditMessages'
import { type ContactValues } from './contactValues'

const { required, completeDate, invalidEmail } = contactEditMessages.errors

const REQUIRED = [
  'address_1',
  'city',
  'province',
  'postal_code',
  'first_name',
  'last_name',
  'primary_phone',
  'date_of_birth',
  'email',
] as const

const PHONE = /^\d{3}-\d{3}-\d{4}$/

/** The texts for what keeps the contact from being saved, by field. The phone number and the e-mail may stay as stored. */
export const findContactErrors = (values: ContactValues, stored: ContactValues) => {
  const { date_of_birth, email, primary_phone } = values
  const isPhoneWhole = primary_phone === stored.primary_phone || PHONE.test(primary_phone ?? '')
  const errors = {
    ...(!isTodayOrEarlier(date_of_birth ?? '', 'yyyy-MM-dd') && { date_of_birth: completeDate }),
    ...(email !== stored.email && !EMAIL_PATTERN.test(email ?? '') && { email: invalidEmail }),
    ...(!isPhoneWhole && { primary_phone: required }),
    ...Object.fromEntries(REQUIRED.filter(field => !values[field]).map(field => [field, required])),
  }
  return Object.fromEntries(
    Object.entries(errors).map(([field, message]) => [field, intlFormatMessage(message)]),
  )
}
