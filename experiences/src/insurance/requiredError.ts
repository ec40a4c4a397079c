import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'

/** What stands under a field that may not be empty. */
export const requiredError = (value: unknown) =>
  value ? undefined : intlFormatMessage(messages.requiredErrorText)
