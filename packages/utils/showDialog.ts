import { alert, type DialogButton, type DialogOptions } from '@zelto/platform/dialogs'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from './messages'

export interface Dialog extends DialogOptions {
  title: MessageDescriptor
  message: MessageDescriptor
  /** For all texts. */
  values?: Record<string, string | number>
  /** Without them there is one that reads "OK". */
  buttons?: (Omit<DialogButton, 'text'> & { label: MessageDescriptor })[]
}

/** The system's own dialog, in the language on show. */
export const showDialog = ({
  title,
  message,
  values,
  buttons = [{ label: messages.ok }],
  ...options
}: Dialog) =>
  alert(
    intlFormatMessage(title, values),
    intlFormatMessage(message, values),
    buttons.map(({ label, ...button }) => ({ ...button, text: intlFormatMessage(label, values) })),
    options,
  )
