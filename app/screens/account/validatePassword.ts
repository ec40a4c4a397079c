import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'

/**
 * The first eight characters have to be letters, digits or some special characters, and any may follow. All kinds of characters
 * have to occur somewhere in the password.
 */
const FORMAT = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*?&#])[A-Za-z\d@$!%*?&#]{8}/

/** Returns what is wrong with a new password, which was typed twice, or undefined if it is valid. */
export const validatePassword = (password: string, confirmation: string): MessageDescriptor | undefined => {
  if (!password) return messages.PASSWORD_MISSING_ERROR
  if (!confirmation) return messages.CONFIRM_PASSWORD_MISSING_ERROR
  if (!FORMAT.test(password)) return messages.PASSWORD_FORMAT_ERROR
  return password === confirmation ? undefined : messages.PASSWORD_MATCH_ERROR
}
