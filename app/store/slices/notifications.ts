import { createReducer } from '../createReducer'
import { logoutRequest, personArrived } from '../creators/auth'
import {
  type PushNotificationItem,
  pushAddressGivenUp,
  receivePushNotifications,
  registerPushNotificationsFailure,
  registerPushNotificationsRequest,
  registerPushNotificationsSuccess,
  setPushNotificationsTurnedOff,
  unregisterPushNotificationsFailure,
  unregisterPushNotificationsRequest,
  unregisterPushNotificationsSuccess,
  updateNotificationBadgeCountAction,
  updateNotificationSettings,
} from '../creators/notifications'
import { setZeltoId } from '../creators/user'
import { type RootState } from '../rootReducer'

/** This slice is kept from one start of the app to the next. */
export interface NotificationsSliceState {
  /** Whether the back end sends notifications to this device, or will once the request that is running succeeds. */
  isRegistered: boolean
  /** Whether the app may ask the system for the permission. */
  canRequestNotificationPermissions: boolean
  /** The person has turned notifications off in the app, whatever the system allows. Stays until somebody else logs in. */
  isTurnedOff: boolean
  /** The newest first. */
  push: PushNotificationItem[]
  channelType: string | null
  /** The device's token, as the back end has registered it. */
  address: string | null
  dateUpdated: string | null
  /**
   * Who has used this phone last, also after they have logged out. Both applicants and patients have a zeltoId. Empty for
   * somebody who has signed up, until it is known.
   */
  person: string | number | null
  /** The same, as an earlier version has stored it. */
  userId?: number | null
  /** Notifications of somebody before may still arrive: the phone has yet to give up its address. */
  hasOldAddress: boolean
  error: string | null
  isFetching: boolean
  /** The number on the app's icon. */
  notificationCount: number
}

const initial: NotificationsSliceState = {
  isRegistered: false,
  canRequestNotificationPermissions: true,
  isTurnedOff: false,
  push: [],
  channelType: null,
  address: null,
  dateUpdated: null,
  person: null,
  hasOldAddress: false,
  error: null,
  isFetching: false,
  notificationCount: 0,
}

const leftBehind = ({ isRegistered, address, hasOldAddress, person }: NotificationsSliceState) => ({
  ...initial,
  person,
  hasOldAddress: hasOldAddress || isRegistered || address !== null,
})

export const notifications = createReducer(initial, mergeOn => {
  mergeOn(registerPushNotificationsRequest, () => ({ isRegistered: true, isFetching: true, error: null }))
  mergeOn(registerPushNotificationsSuccess, ({ address, channelType, dateUpdated }) => ({
    isRegistered: true,
    isFetching: false,
    address,
    channelType,
    dateUpdated,
  }))
  mergeOn(registerPushNotificationsFailure, ({ error }) => ({
    isRegistered: false,
    isFetching: false,
    error,
  }))

  mergeOn(unregisterPushNotificationsRequest, () => ({ isRegistered: false, isFetching: true, error: null }))
  mergeOn(unregisterPushNotificationsSuccess, () => ({
    isRegistered: false,
    isFetching: false,
    address: null,
    channelType: null,
    dateUpdated: null,
  }))
  mergeOn(unregisterPushNotificationsFailure, ({ error }) => ({
    isRegistered: true,
    isFetching: false,
    error,
  }))

  mergeOn(logoutRequest, (_action, state) => ({ ...leftBehind(state), isTurnedOff: state.isTurnedOff }))
  // The one before may have closed the app without a logout.
  mergeOn(personArrived, ({ person, isSame }, state) => ({ ...(isSame ? {} : leftBehind(state)), person }))
  // Of somebody who has just signed up.
  mergeOn(setZeltoId, ({ payload }) => ({ person: payload }))
  mergeOn(pushAddressGivenUp, () => ({ hasOldAddress: false }))

  mergeOn(setPushNotificationsTurnedOff, ({ payload }) => ({ isTurnedOff: payload }))
  mergeOn(updateNotificationSettings, ({ canRequestPermissions, isRegistered }) => ({
    canRequestNotificationPermissions: canRequestPermissions,
    isRegistered,
  }))

  mergeOn(receivePushNotifications, ({ notification, badge }, { push }) => {
    const item = { id: String(Date.now()), ...notification }
    return {
      push: push.some(({ id }) => id === item.id) ? push : [item, ...push],
      notificationCount: badge,
    }
  })
  mergeOn(updateNotificationBadgeCountAction, ({ badge }) => ({ notificationCount: badge }))
})

export const selectLastPerson = ({ notifications }: RootState) => notifications.person ?? notifications.userId
export const selectIsRegisteredForPushNotifications = ({ notifications }: RootState) =>
  notifications.isRegistered
export const selectPushNotificationAddress = ({ notifications }: RootState) => notifications.address
export const selectHasOldPushAddress = ({ notifications }: RootState) => notifications.hasOldAddress
export const selectNotificationsError = ({ notifications }: RootState) => notifications.error
export const selectNotificationCount = ({ notifications }: RootState) => notifications.notificationCount
export const selectCanRequestNotificationPermissions = ({ notifications }: RootState) =>
  notifications.canRequestNotificationPermissions
