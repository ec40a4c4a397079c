import { push } from '@zelto/platform/push'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'

/** Asks the system for the phone's token, which `registerPushNotifications` gets. */
export const requestPushToken = () => push.requestToken(intlFormatMessage(messages.notificationChannel))
