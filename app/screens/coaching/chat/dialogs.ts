import { type AssistantDialog, ResponseType } from '@zelto/chat/dialog/AssistantDialog'
import { hasDialogResponses } from '@zelto/chat/dialog/responses'
import { disableOptions } from '@zelto/chat/dialog/StructuredOptionContainer'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

const hasMultipleDialogPromptOptions = ({ prompts }: AssistantDialog) =>
  prompts.some(({ options = [] }) => options.length > 1)

/** Whether a dialog begins with options or a form. The app shows no other kinds, which a later back end may send. */
const canBeAnswered = ({ prompts: [first] }: AssistantDialog) =>
  first?.responseType === ResponseType.STRUCTURED || first?.responseType === ResponseType.FORM

/** Whether it is too late to answer. */
const isExpired = ({ expiresOn }: AssistantDialog) => disableOptions(new Date(), expiresOn)

/** The dialog of a message that the person hasn't answered yet. */
export const openDialogOf = (message: ChatRow) => {
  const dialog = !isUnsent(message) && message.isToUser ? message.assistantDialogData : null
  return dialog && !hasDialogResponses(dialog) ? dialog : null
}

/** Whether the person has to choose between options now. Only the last message can ask for that. */
export const isWaitingForChoice = (lastMessage: ChatRow | undefined) => {
  const dialog = lastMessage && openDialogOf(lastMessage)
  return !!dialog && canBeAnswered(dialog) && hasMultipleDialogPromptOptions(dialog) && !isExpired(dialog)
}
