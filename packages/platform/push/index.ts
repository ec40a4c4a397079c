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
  foreground: boolean,
): PushNotification => ({
  foreground,
  message: content.body ?? '',
  badge: content.badge ?? 0,
  // iOS has everything that was sent in `payload`, Android in `data`.
  data: (trigger && 'payload' in trigger ? trigger.payload : content.data) ?? {},
})

/** The `defaultChannel` in app/app.json. Phones keep the channel as it was made first, except for its name. */
const CHANNEL_ID = 'messages'

export const push: Push = {
  start: ({ onToken, onNotification }) => {
    Notifications.addPushTokenListener(({ data }) => onToken(data))
    Notifications.addNotificationReceivedListener(received =>
      onNotification(toPushNotification(received, true)),
    )
    let lastOpened: string | undefined
    const open = ({ notification }: Notifications.NotificationResponse) => {
      // The one that has opened the app may come twice. A sender may give the same id to all of a kind.
      const opened = `${notification.request.identifier} ${notification.date}`
      if (opened === lastOpened) return
      lastOpened = opened
      onNotification(toPushNotification(notification, false))
    }
    Notifications.addNotificationResponseReceivedListener(open)
    const first = Notifications.getLastNotificationResponse()
    if (first) open(first)
  },
  getPermission: async () => toPermission(await Notifications.getPermissionsAsync()),
  requestPermission: async () => toPermission(await Notifications.requestPermissionsAsync()),
  requestToken: async channelName => {
    // Without one of their own, Android makes a sound for notifications, but doesn't show them above other apps.
    if (isAndroid())
      await Notifications.setNotificationChannelAsync(CHANNEL_ID, {
        name: channelName,
        importance: Notifications.AndroidImportance.HIGH,
      })
    await Notifications.getDevicePushTokenAsync()
  },
  giveUpToken: () => Notifications.unregisterForNotificationsAsync(),
  getBadge: async () => (isIOS() ? Notifications.getBadgeCountAsync() : undefined),
  setBadge: async count => void (await Notifications.setBadgeCountAsync(count)),
  openSettings: () => Linking.openSettings(),
}
