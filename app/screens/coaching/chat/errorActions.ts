import { alert, type DialogButton } from '@zelto/platform/dialogs'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { removeQueuedMessage, resendChatMessage } from '../../../actions/chat/sendChatMessage'
import { type AsyncAction } from '../../../store/actions'
import { type ChatMessage, type QueuedChatMessage } from '../../../store/chatMessages'

/** What a person can do about a message that wasn't sent. */
export const errorActionsOf = (message: ChatMessage | QueuedChatMessage) => {
  const isQueued = 'isQueued' in message
  const isOwn = isQueued || !message.isToUser
  return {
    // The answer to a dialog is given again where it was asked for.
    canResend: !!message.error && isOwn && !(isQueued && message.conversationDialogId),
    canDelete: !!message.error && isQueued,
  }
}

/** Asks what to do about a message that wasn't sent. */
export const showErrorActions =
  (message: ChatMessage | QueuedChatMessage): AsyncAction =>
  dispatch => {
    const { canResend, canDelete } = errorActionsOf(message)
    const buttons: DialogButton[] = []
    if (canResend)
      buttons.push({
        text: intlFormatMessage(messages.chatResend),
        onPress: () => void dispatch(resendChatMessage(message)),
      })
    if (canDelete && 'isQueued' in message)
      buttons.push({
        text: intlFormatMessage(messages.delete),
        style: 'destructive',
        onPress: () => dispatch(removeQueuedMessage(message)),
      })
    buttons.push({ text: intlFormatMessage(messages.cancel), style: 'cancel' })
    alert('', intlFormatMessage(messages.chatMessageFailed), buttons)
  }
