import { messages } from '@zelto/translations/messages'
import { isTodayOrEarlier } from '@zelto/utils/dates'
import { intlFormatMessage } from '@zelto/utils/messages'
import { EMAIL_PATTERN, validatePhone } from '@zelto/utils/validation'
import { contactEditMessages } from './contactEditMessages'
import { type ContactValues } from './contactValues'

const { required, completeDate, invalidEmail } = contactEditMessages.errors

const REQUIRED_FIELDS = [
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

/**
 * Returns the errors of the form, as texts by field. A stored phone number or email address that staff haven't changed is
 * always accepted: it may be older than these rules.
 */
export const findContactErrors = (values: ContactValues, stored: ContactValues) => {
  const { date_of_birth, email, primary_phone } = values
  const isPhoneValid = primary_phone === stored.primary_phone || validatePhone(primary_phone ?? '')
  const errors = {
    ...(!isTodayOrEarlier(date_of_birth ?? '', 'yyyy-MM-dd') && { date_of_birth: completeDate }),
    ...(email !== stored.email && !EMAIL_PATTERN.test(email ?? '') && { email: invalidEmail }),
    ...(!isPhoneValid && { primary_phone: messages.invalidPhone }),
    // Comes last, so that an empty field only says that it is required.
    ...Object.fromEntries(REQUIRED_FIELDS.filter(field => !values[field]).map(field => [field, required])),
  }
  return Object.fromEntries(
    Object.entries(errors).map(([field, message]) => [field, intlFormatMessage(message)]),
  )
}
