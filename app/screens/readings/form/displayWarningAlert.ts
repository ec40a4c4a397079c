import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'

/** Asks whether the person wants to leave the form, although the values that they have entered will be lost. */
export const displayWarningAlert = (onLeave: () => void) =>
  showDialog({
    title: messages.leaveScreenTitle,
    message: messages.leaveScreenWarning,
    buttons: [
      { label: messages.leaveScreenOk, onPress: onLeave },
      { label: messages.leaveScreenCancel, style: 'cancel' },
    ],
  })
