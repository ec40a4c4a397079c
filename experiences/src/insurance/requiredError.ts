import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'

/** The error text for a field that must not be empty. Undefined if it has a value. */
export const requiredError = (value: unknown) =>
  value ? undefined : intlFormatMessage(messages.requiredErrorText)
