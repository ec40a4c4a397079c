import { slice } from '../slice'

/** A notification that arrived while the app was open. */
export interface PushNotificationItem {
  id: string
  text: string
  url: string
  time: number
}

/** This slice is kept from one start of the app to the next. */
export interface NotificationsSliceState {
  isRegistered: boolean
  /** Whether the app may still ask the system for the permission. */
  canRequestNotificationPermissions: boolean
  /** The newest first. */
  push: PushNotificationItem[]
  channelType: string | null
  address: string | null
  dateUpdated: string | null
  error: string | null
  isFetching: boolean
  notificationCount: number
}

const initial: NotificationsSliceState = {
  isRegistered: false,
  canRequestNotificationPermissions: true,
  push: [],
  channelType: null,
  address: null,
  dateUpdated: null,
  error: null,
  isFetching: false,
  notificationCount: 0,
}

export const notifications = slice(initial)
