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

// What the person can do with a message after an error:
//
// | the message                                  | send it again        | delete it |
// | -------------------------------------------- | -------------------- | --------- |
// | is unsent                                    | yes                  | yes       |
// | is unsent, and answers an assistant's dialog | only in that dialog  | yes       |
// | is their own, and the back end has it        | yes                  | no        |
// | is from the care team                        | no                   | no        |

export const canResend = (message: ChatRow) =>
  isUnsent(message) ? !message.conversationDialogId : !message.isToUser

const canDelete = isUnsent

/** Whether a message has an error after which the person can send it again or delete it. */
export const hasErrorActions = (message: ChatRow) =>
  !!errorOf(message) && (canResend(message) || canDelete(message))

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
    if (canDelete(message))
      buttons.push({
        text: intlFormatMessage(messages.delete),
        style: 'destructive',
        onPress: () => dispatch(removeUnsentMessage(message)),
      })
    buttons.push({ text: intlFormatMessage(messages.cancel), style: 'cancel' })
    alert('', intlFormatMessage(messages.chatMessageFailed), buttons, { cancelable: true })
  }
