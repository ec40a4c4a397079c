import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'

/** After its first eight characters a password may contain anything. */
const FORMAT = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[@$!%*?&#])[A-Za-z\d@$!%*?&#]{8}/

/** What is wrong with a new password that was typed twice; undefined if nothing is. */
export const validatePassword = (password: string, confirmation: string): MessageDescriptor | undefined => {
  if (!password) return messages.PASSWORD_MISSING_ERROR
  if (!confirmation) return messages.CONFIRM_PASSWORD_MISSING_ERROR
  if (!FORMAT.test(password)) return messages.PASSWORD_FORMAT_ERROR
  return password === confirmation ? undefined : messages.PASSWORD_MATCH_ERROR
}
