import { alert, type DialogButton } from '@zelto/platform/dialogs'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { removeQueuedMessage, resendChatMessage } from '../../../actions/chat/sendChatMessage'
import { type AsyncAction } from '../../../store/actions'
import { type ChatRow } from '../../../store/chatMessages'

/** The answer to a dialog is given again where it was asked for. */
export const canResend = (message: ChatRow) =>
  'isQueued' in message ? !message.conversationDialogId : !message.isToUser

/** Whether a person can do anything about this message, because it wasn't sent. */
export const hasErrorActions = (message: ChatRow) =>
  !!message.error && ('isQueued' in message || canResend(message))

/** Asks what to do about a message that wasn't sent. */
export const showErrorActions =
  (message: ChatRow): AsyncAction =>
  dispatch => {
    const buttons: DialogButton[] = []
    if (canResend(message))
      buttons.push({
        text: intlFormatMessage(messages.chatResend),
        onPress: () => void dispatch(resendChatMessage(message)),
      })
    if ('isQueued' in message)
      buttons.push({
        text: intlFormatMessage(messages.delete),
        style: 'destructive',
        onPress: () => dispatch(removeQueuedMessage(message)),
      })
    buttons.push({ text: intlFormatMessage(messages.cancel), style: 'cancel' })
    alert('', intlFormatMessage(messages.chatMessageFailed), buttons, { cancelable: true })
  }
