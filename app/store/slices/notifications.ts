import { createReducer } from '../createReducer'
import { logoutRequest, personLoggedIn } from '../creators/auth'
import {
  type PushNotificationItem,
  pushTokenReplaced,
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

/**
 * Push notifications, and whose phone this is. The app stores this state on the phone (`createStore`), so the names of the
 * fields can't change.
 */
export interface NotificationsSliceState {
  /** Whether the back end sends notifications to this phone. Already true while the request for that is running. */
  isRegistered: boolean
  /** Whether the app can still ask for the permission. Systems let it ask only once or twice. */
  canRequestNotificationPermissions: boolean
  /** The person has turned notifications off in the app. Also holds after a logout, until somebody else logs in. */
  isTurnedOff: boolean
  /** The notifications that came while the app was open, the newest first. */
  push: PushNotificationItem[]
  channelType: string | null
  /** The phone's push token, which the back end sends notifications to. */
  address: string | null
  dateUpdated: string | null
  /**
   * The id of the person who has used the phone last, also after their logout. Usually the zeltoId, which both applicants and
   * patients have. Null if nobody has logged in yet with this version of the app, and empty until the id of a new account is
   * known.
   */
  person: string | number | null
  /** Earlier versions have stored the person here, by their user id. Only counts as long as `person` is null. */
  userId?: number | null
  /**
   * After a logout the back end may still send notifications of that person to the phone's push token. True until the phone
   * has replaced the token.
   */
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

/**
 * The state when a person's session is over, without any of their notifications and settings. `userId` isn't among these fields,
 * so it stays as it is: as long as `person` is null, it says who has used the phone last.
 */
const afterSession = ({ isRegistered, address, hasOldAddress, person }: NotificationsSliceState) => ({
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

  mergeOn(logoutRequest, (_action, state) => ({ ...afterSession(state), isTurnedOff: state.isTurnedOff }))
  // Somebody else's session may have ended without a logout, if they have only closed the app.
  mergeOn(personLoggedIn, ({ person, isSame }, state) => ({ ...(isSame ? {} : afterSession(state)), person }))
  // A new account gets its zeltoId only after the sign-up.
  mergeOn(setZeltoId, ({ payload }) => ({ person: payload }))
  mergeOn(pushTokenReplaced, () => ({ hasOldAddress: false }))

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

/** The id of the person who has used the phone last: their zeltoId or user id. */
export const selectLastPerson = ({ notifications }: RootState) => notifications.person ?? notifications.userId
export const selectIsRegisteredForPushNotifications = ({ notifications }: RootState) =>
  notifications.isRegistered
export const selectPushNotificationAddress = ({ notifications }: RootState) => notifications.address
export const selectHasOldPushAddress = ({ notifications }: RootState) => notifications.hasOldAddress
export const selectNotificationsError = ({ notifications }: RootState) => notifications.error
export const selectNotificationCount = ({ notifications }: RootState) => notifications.notificationCount
export const selectCanRequestNotificationPermissions = ({ notifications }: RootState) =>
  notifications.canRequestNotificationPermissions
