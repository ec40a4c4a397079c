import { ActionType } from '../actionTypes'
import { setter } from '../creator'

export const setAutoLogin = setter<boolean>(ActionType.TOGGLE_AUTO_LOGIN)
export const setUseBiometricAuth = setter<boolean>(ActionType.SET_USE_BIOMETRIC_AUTH)
export const setCredentialsSaved = setter<boolean>(ActionType.SET_CREDENTIALS_SAVED)
export const setCanShowPushNotificationPermissionsModal = setter<boolean>(
  ActionType.SET_CAN_SHOW_PUSH_NOTIFICATION_PERMISSIONS_MODAL,
)
export const setHasUnreadChatMessages = setter<boolean>(ActionType.SET_HAS_UNREAD_CHAT_MESSAGES)
export const setHasUsedStructuredChat = setter<boolean>(ActionType.SET_HAS_USED_STRUCTURED_CHAT)
export const setSeenSpanishCallout = setter<boolean>(ActionType.SET_SEEN_SPANISH_CALLOUT)
export const setSeenTJOverviewCallout = setter<boolean>(ActionType.SET_SEEN_TJ_OVERVIEW_CALLOUT)
export const setShowPairDeviceCallout = setter<boolean>(ActionType.SET_SHOW_PAIR_DEVICE_CALLOUT)
