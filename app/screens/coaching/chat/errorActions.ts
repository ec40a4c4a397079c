import { alert, type DialogButton } from '@zelto/platform/dialogs'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { removeUnsentMessage } from '../../../actions/chat/removeUnsentMessage'
import { resendChatMessage } from '../../../actions/chat/resendChatMessage'
import { type AsyncAction } from '../../../store/actions'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

/** Returns why a message of the chat wasn't sent, or didn't reach the care team. Null if there was no error. */
export const errorOf = (message: ChatRow) => {
  if (!isUnsent(message)) return message.error
  return message.state === 'failed' ? intlFormatMessage(messages.chatMessageNotSent) : null
}

/**
 * Whether the person can send a message again after an error. That is true for all of their own messages but the answers to a
 * dialog of the assistant, which they give again in that dialog.
 */
export const canResend = (message: ChatRow) => {
  if (isUnsent(message)) return !message.conversationDialogId
  const isOwn = !message.isToUser
  return isOwn
}

/** Whether a message has an error after which the person can send it again, or delete it if the back end doesn't have it. */
export const hasErrorActions = (message: ChatRow) =>
  !!errorOf(message) && (isUnsent(message) || canResend(message))

/** Opens a dialog with the buttons to send a message again and to delete it, as far as that is possible. */
export const showErrorActions =
  (message: ChatRow): AsyncAction =>
  dispatch => {
    const buttons: DialogButton[] = []
    if (canResend(message))
      buttons.push({
        text: intlFormatMessage(messages.chatResend),
        onPress: () => void dispatch(resendChatMessage(message)),
      })
    if (isUnsent(message))
      buttons.push({
        text: intlFormatMessage(messages.delete),
        style: 'destructive',
        onPress: () => dispatch(removeUnsentMessage(message)),
      })
    buttons.push({ text: intlFormatMessage(messages.cancel), style: 'cancel' })
    alert('', intlFormatMessage(messages.chatMessageFailed), buttons, { cancelable: true })
  }
