import { alert, type DialogButton } from '@zelto/platform/dialogs'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { removeUnsentMessage } from '../../../actions/chat/removeUnsentMessage'
import { resendChatMessage } from '../../../actions/chat/resendChatMessage'
import { type AsyncAction } from '../../../store/actions'
import { type ChatRow, isUnsent } from '../../../store/unsentMessages'

/** Why a message of the chat wasn't sent, or didn't reach the care team. */
export const errorOf = (message: ChatRow) => {
  if (!isUnsent(message)) return message.error
  return message.state === 'failed' ? intlFormatMessage(messages.chatMessageNotSent) : null
}

/** The answer to a dialog of the assistant is given again in the dialog itself. */
export const canResend = (message: ChatRow) =>
  isUnsent(message) ? !message.conversationDialogId : !message.isToUser

/** Whether the person can do something about the error of a message. */
export const hasErrorActions = (message: ChatRow) =>
  !!errorOf(message) && (isUnsent(message) || canResend(message))

/** Asks whether to send a message again, or to delete it. */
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
