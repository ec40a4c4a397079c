import { type DeviceBindingAnswer } from '@zelto/wire/deviceBinding'
import { ActionType } from '../actionTypes'
import { creator, setter } from '../creator'

/**
 * A notification that arrived while the app was open. Its text is left out: it may be private, and the phone stores these records
 * unencrypted.
 */
export interface PushNotificationItem {
  id: string
  url: string
  /** In milliseconds since the epoch. */
  time: number
}

// The back end sends a person's notifications to the devices that are registered (bound) there.
export const registerPushNotificationsRequest = creator(ActionType.REGISTER_PUSH_NOTIFICATIONS_REQUEST)
export const registerPushNotificationsSuccess = creator(
  ActionType.REGISTER_PUSH_NOTIFICATIONS_SUCCESS,
  ({ channel }: DeviceBindingAnswer) => ({
    address: channel.address,
    channelType: channel.channel_type,
    dateUpdated: channel.date_updated,
  }),
)
export const registerPushNotificationsFailure = creator(
  ActionType.REGISTER_PUSH_NOTIFICATIONS_FAILURE,
  (error: string, isRefused: boolean) => ({ error, isRefused }),
)
export const unregisterPushNotificationsRequest = creator(ActionType.UNREGISTER_PUSH_NOTIFICATIONS_REQUEST)
export const unregisterPushNotificationsSuccess = creator(ActionType.UNREGISTER_PUSH_NOTIFICATIONS_SUCCESS)
export const unregisterPushNotificationsFailure = creator(
  ActionType.UNREGISTER_PUSH_NOTIFICATIONS_FAILURE,
  (error: string) => ({ error }),
)

/** The phone has replaced the push token that it had at the last logout, so notifications for that session no longer arrive. */
export const pushTokenReplaced = creator(ActionType.PUSH_ADDRESS_GIVEN_UP)

/** Whether the person has turned notifications off in the app. */
export const setPushNotificationsTurnedOff = setter<boolean>(ActionType.SET_PUSH_NOTIFICATIONS_TURNED_OFF)

/** Applies the permission that the person has given in the system's settings. */
export const updateNotificationSettings = creator(
  ActionType.COMPARE_PUSH_NOTIFICATION_SETTINGS,
  (canRequestPermissions: boolean, isRegistered: boolean) => ({ canRequestPermissions, isRegistered }),
)
export const osPermissionsNeeded = creator(ActionType.ALERT_OS_PUSH_NOTIFICATION_PERMISSIONS_NEEDED)

export const receivePushNotifications = creator(
  ActionType.RECEIVE_PUSH_NOTIFICATIONS,
  (notification: Omit<PushNotificationItem, 'id'> & { id?: string }, badge: number | undefined) => ({
    notification,
    badge,
  }),
)
export const updateNotificationBadgeCountAction = creator(
  ActionType.UPDATE_NOTIFICATION_BADGE_COUNT,
  (badge: number) => ({ badge }),
)
