import { isRecord } from '@zelto/utils/values'
import { createReducer } from '../createReducer'
import { setCanShowPushNotificationPermissionsModal } from '../creators/appPreferences'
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
 * Push notifications, and who has used the phone last: their notifications are removed when somebody else logs in.
 * The app stores this state on the phone (`createStore`), so the names of the fields can't change.
 */
export interface NotificationsSliceState {
  /** Whether the back end sends notifications to this phone. Already true while the request for that is running. */
  isRegistered: boolean
  /** Whether the back end has refused the last registration for good. */
  isRefused: boolean
  /** Whether the app can still ask for the permission. Systems let it ask only once or twice. */
  canRequestNotificationPermissions: boolean
  /** The person has turned notifications off in the app. Also holds after a logout, until somebody else logs in. */
  isTurnedOff: boolean
  /** The notifications that came while the app was open, the newest first. */
  push: PushNotificationItem[]
  channelType: string | null
  /**
   * The phone's push token, once the back end sends notifications to it. Stays after a session that has ended by itself, because
   * the notifications go on.
   */
  address: string | null
  dateUpdated: string | null
  /**
   * Who has used the phone last, also after their logout (`selectLastPerson`): the zeltoId, or the user id of a patient whose
   * zeltoId wasn't known at the login. Empty after a sign-up, until the new account has an id.
   */
  person: string | number | null
  /** Who has already answered the app's question about notifications on this iPhone, by the ids in `person`. */
  answeredBy: (string | number)[]
  /**
   * Only set on phones where an earlier version of the app has stored the user id here, in place of `person`. Used until the next
   * login sets `person`.
   */
  userId?: number | null
  /**
   * Whether the phone still has a push token to which the back end may send an earlier person's notifications. Set when they log
   * out or somebody else logs in, and cleared once the phone has got another token.
   */
  hasOldAddress: boolean
  error: string | null
  isFetching: boolean
  /** The number on the app's icon. */
  notificationCount: number
}

const initial: NotificationsSliceState = {
  isRegistered: false,
  isRefused: false,
  canRequestNotificationPermissions: true,
  isTurnedOff: false,
  push: [],
  channelType: null,
  address: null,
  dateUpdated: null,
  person: null,
  answeredBy: [],
  hasOldAddress: false,
  error: null,
  isFetching: false,
  notificationCount: 0,
}

/** Removes a person's notifications and settings at the end of their session. The phone still knows whose session it was. */
const afterSession = ({
  isRegistered,
  address,
  hasOldAddress,
  person,
  answeredBy,
  userId,
}: NotificationsSliceState): NotificationsSliceState => ({
  ...initial,
  person,
  answeredBy,
  userId,
  hasOldAddress: hasOldAddress || isRegistered || address !== null,
})

/**
 * Does the same after a session that has ended by itself, except that the back end goes on sending the person's notifications to this
 * phone, if they haven't turned them off. `isRegistered` becomes false all the same. So the person's next login repeats the
 * registration, which the back end may have removed by then.
 */
const afterEndByItself = (state: NotificationsSliceState): NotificationsSliceState => {
  const { isTurnedOff, isRegistered, address, hasOldAddress } = state
  if (isTurnedOff) return afterSession(state)
  // The first registration is still running. It may succeed, but its answer is dropped, so the app never learns the token.
  const isTokenUnknown = isRegistered && address === null
  return { ...afterSession(state), address, hasOldAddress: hasOldAddress || isTokenUnknown }
}

export const notifications = createReducer(initial, mergeOn => {
  mergeOn(registerPushNotificationsRequest, () => ({ isRegistered: true, isFetching: true, error: null }))
  mergeOn(registerPushNotificationsSuccess, ({ address, channelType, dateUpdated }) => ({
    isRegistered: true,
    isFetching: false,
    address,
    channelType,
    dateUpdated,
  }))
  mergeOn(registerPushNotificationsFailure, ({ error, isRefused }) => ({
    isRegistered: false,
    isRefused,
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

  mergeOn(logoutRequest, ({ reason }, state) => ({
    ...(reason === 'end' ? afterEndByItself(state) : afterSession(state)),
    isTurnedOff: state.isTurnedOff,
  }))
  // Somebody else's session may have ended without a logout, if they have only closed the app.
  mergeOn(personLoggedIn, ({ person, isSame }, state) => ({
    ...(isSame ? state : afterSession(state)),
    person,
  }))
  // A new account gets its zeltoId only after the sign-up.
  mergeOn(setZeltoId, ({ payload }) => ({ person: payload }))
  mergeOn(pushTokenReplaced, () => ({ hasOldAddress: false }))

  mergeOn(setCanShowPushNotificationPermissionsModal, ({ payload: canAskAgain }, { person, answeredBy }) =>
    canAskAgain || !person ? {} : { answeredBy: [...answeredBy, person] },
  )
  mergeOn(setPushNotificationsTurnedOff, ({ payload }) => ({ isTurnedOff: payload }))
  mergeOn(updateNotificationSettings, ({ canRequestPermissions, isRegistered }) => ({
    canRequestNotificationPermissions: canRequestPermissions,
    isRegistered,
    // A new attempt begins.
    isRefused: false,
  }))

  mergeOn(receivePushNotifications, ({ notification, badge }, { push, notificationCount }) => {
    const item = { id: String(Date.now()), ...notification }
    return {
      push: push.some(({ id }) => id === item.id) ? push : [item, ...push],
      notificationCount: badge ?? notificationCount,
    }
  })
  mergeOn(updateNotificationBadgeCountAction, ({ badge }) => ({ notificationCount: badge }))
})

/**
 * Removes the texts of notifications, which earlier versions of the app have stored, too. This runs at the start of the app, so it
 * leaves out what can't be read.
 */
export const withoutNotificationTexts = (state: NotificationsSliceState): NotificationsSliceState => {
  const stored: unknown[] = [state.push].flat()
  if (stored.every(item => isRecord(item) && !('text' in item))) return state
  return { ...state, push: stored.filter(isRecord).map(({ id, url, time }) => ({ id, url, time })) }
}

/** The id of the person who has used the phone last: their zeltoId or user id. Empty or null if it isn't known. */
export const selectLastPerson = ({ notifications }: RootState) => notifications.person ?? notifications.userId
export const selectHasAnsweredPushQuestion = ({ notifications: { person, answeredBy } }: RootState) =>
  !!person && answeredBy.includes(person)
export const selectIsRegisteredForPushNotifications = ({ notifications }: RootState) =>
  notifications.isRegistered
export const selectPushNotificationAddress = ({ notifications }: RootState) => notifications.address
export const selectHasOldPushAddress = ({ notifications }: RootState) => notifications.hasOldAddress
/** The id of the newest notification that has arrived while the app was open. */
export const selectNewestNotification = ({ notifications }: RootState) => notifications.push[0]?.id
export const selectNotificationsError = ({ notifications }: RootState) => notifications.error
export const selectNotificationCount = ({ notifications }: RootState) => notifications.notificationCount
export const selectCanRequestNotificationPermissions = ({ notifications }: RootState) =>
  notifications.canRequestNotificationPermissions
