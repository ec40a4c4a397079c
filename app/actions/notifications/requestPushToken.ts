import { push } from '@zelto/platform/push'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'

/**
 * Requests the phone's push token from the system. `PushNotificationsController` receives it, and passes it to
 * `registerPushNotifications`.
 */
export const requestPushToken = () => push.requestToken(intlFormatMessage(messages.notificationChannel))
