import { alert, type DialogButton, type DialogOptions } from '@zelto/platform/dialogs'
import { type MessageDescriptor } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from './messages'

export interface Dialog extends DialogOptions {
  title: MessageDescriptor
  message: MessageDescriptor
  /** The values for the placeholders in all texts of the dialog. */
  values?: Record<string, string | number>
  /** By default, a single button "OK". */
  buttons?: (Omit<DialogButton, 'text'> & { label: MessageDescriptor })[]
}

/** Opens the system's own dialog, in the language that the app shows. */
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
