import * as Notifications from 'expo-notifications'
import { Linking } from 'react-native'
import { isAndroid, isIOS } from '../name'
import type { Push, PushNotification, PushPermission } from './types'

export type { PushNotification, PushPermission } from './types'

const toPermission = ({ status, ios }: Notifications.NotificationPermissionsStatus): PushPermission => {
  const isGranted = status === 'granted'
  return { isGranted, allowsAlerts: ios ? ios.allowsAlert === true : isGranted }
}

const toPushNotification = (
  { request: { content, trigger } }: Notifications.Notification,
  { foreground }: Pick<PushNotification, 'foreground'>,
): PushNotification => ({
  foreground,
  message: content.body ?? '',
  badge: content.badge ?? undefined,
  // The library puts everything that was sent into `payload` on iOS, and into `data` on Android.
  data: (trigger && 'payload' in trigger ? trigger.payload : content.data) ?? {},
})

/**
 * Android shows each notification by the rules of its channel. This is the `defaultChannel` in app/app.json, which servers don't have
 * to name. Android keeps a channel as it was first created: later, only its name can change.
 */
const CHANNEL_ID = 'messages'

const createChannel = (name: string) =>
  // Without a channel, notifications would make a sound, but neither vibrate nor appear above other apps.
  Notifications.setNotificationChannelAsync(CHANNEL_ID, {
    name,
    importance: Notifications.AndroidImportance.HIGH,
    enableVibrate: true,
  })

// A notification that arrives while the app is open is shown by the app itself. Without this line, from Expo 58 on, the system
// would show it, too.
Notifications.setNotificationHandler(null)

/** Calls the listener when the person opens a notification, including the one that has started the app. */
const onNotificationOpened = (listener: (notification: Notifications.Notification) => void) => {
  let lastOpened: string | undefined
  const handleResponse = ({ notification }: Notifications.NotificationResponse) => {
    // Both calls below may report the notification that has started the app. The identifier alone isn't enough to recognise it,
    // because a sender may use one for several notifications.
    const opened = `${notification.request.identifier} ${notification.date}`
    if (opened === lastOpened) return
    lastOpened = opened
    listener(notification)
  }
  Notifications.addNotificationResponseReceivedListener(handleResponse)
  const initialResponse = Notifications.getLastNotificationResponse()
  if (initialResponse) handleResponse(initialResponse)
}

export const push: Push = {
  start: ({ onToken, onNotification }) => {
    Notifications.addPushTokenListener(({ data }) => onToken(data))
    Notifications.addNotificationReceivedListener(notification =>
      onNotification(toPushNotification(notification, { foreground: true })),
    )
    onNotificationOpened(notification =>
      onNotification(toPushNotification(notification, { foreground: false })),
    )
  },
  getPermission: async () => toPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Notifications.requestPermissionsAsync()),
  requestToken: async channelName => {
    if (isAndroid()) await createChannel(channelName)
    // The listener of `start` receives the token, too. So the result isn't needed here.
    await Notifications.getDevicePushTokenAsync()
  },
  giveUpToken: () => Notifications.unregisterForNotificationsAsync(),
  // On Android the library only knows what `setBadge` has set since the start of the app.
  getBadge: async () => (isIOS() ? Notifications.getBadgeCountAsync() : undefined),
  setBadge: async count => void (await Notifications.setBadgeCountAsync(count)),
  openSettings: () => Linking.openSettings(),
}
