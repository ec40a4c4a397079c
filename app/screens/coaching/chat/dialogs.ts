import { type AssistantDialog, ResponseType } from '@zelto/chat/dialog/AssistantDialog'
import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { disableOptions } from '@zelto/chat/dialog/StructuredOptionContainer'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

// A dialog of the assistant is a message with options to choose from, or with a form.

const hasMultipleDialogPromptOptions = ({ prompts }: AssistantDialog) =>
  prompts.some(({ options = [] }) => options.length > 1)

/** Whether the app can show a dialog. The back end may later send other kinds than options and forms. */
const isSupported = ({ prompts: [first] }: AssistantDialog) =>
  first?.responseType === ResponseType.STRUCTURED || first?.responseType === ResponseType.FORM

/** Whether it is too late to answer. `disableOptions` returns that, and changes nothing; the options themselves ask it, too. */
const isExpired = ({ expiresOn }: AssistantDialog) => disableOptions(new Date(), expiresOn)

/** Returns the dialog of a message, or null if it has none or the person has already answered. */
export const openDialogOf = (message: ChatRow) => {
  const dialog = !isUnsent(message) && message.isToUser ? message.assistantDialogData : null
  return dialog && !hasDialogResponses(dialog) ? dialog : null
}

/** Whether the last message of the chat asks the person to choose between several options, and there is still time for that. */
export const isWaitingForChoice = (lastMessage: ChatRow | undefined) => {
  const dialog = lastMessage && openDialogOf(lastMessage)
  return !!dialog && isSupported(dialog) && hasMultipleDialogPromptOptions(dialog) && !isExpired(dialog)
}
