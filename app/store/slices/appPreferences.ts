import { ActionType } from '../actionTypes'
import { type RootState } from '../rootReducer'
import { sets, slice } from '../slice'

/** What a person chose or has seen on this device. It is kept from one start of the app to the next. */
export interface AppPreferencesSliceState {
  hasUsedStructuredChat: boolean
  /** Log in with the saved credentials when the app starts. */
  shouldAutoLogin: boolean
  canShowPushPermissionsModal: boolean
  hasUnreadChatMessages: boolean
  /** Unset until the person has chosen. */
  useBiometricAuth?: boolean
  credentialsSaved: boolean
  seenSpanishCallout: boolean
  seenTJOverviewCallout: boolean
  showPairDeviceCallout: boolean
}

const initial: AppPreferencesSliceState = {
  hasUsedStructuredChat: false,
  shouldAutoLogin: false,
  canShowPushPermissionsModal: true,
  hasUnreadChatMessages: false,
  useBiometricAuth: undefined,
  credentialsSaved: false,
  seenSpanishCallout: false,
  seenTJOverviewCallout: false,
  showPairDeviceCallout: true,
}

export const appPreferences = slice(initial, {
  [ActionType.TOGGLE_AUTO_LOGIN]: sets('shouldAutoLogin'),
  [ActionType.SET_USE_BIOMETRIC_AUTH]: sets('useBiometricAuth'),
  [ActionType.SET_CREDENTIALS_SAVED]: sets('credentialsSaved'),
  [ActionType.SET_CAN_SHOW_PUSH_NOTIFICATION_PERMISSIONS_MODAL]: sets('canShowPushPermissionsModal'),
  [ActionType.SET_HAS_UNREAD_CHAT_MESSAGES]: sets('hasUnreadChatMessages'),
  [ActionType.SET_HAS_USED_STRUCTURED_CHAT]: sets('hasUsedStructuredChat'),
  [ActionType.SET_SEEN_SPANISH_CALLOUT]: sets('seenSpanishCallout'),
  [ActionType.SET_SEEN_TJ_OVERVIEW_CALLOUT]: sets('seenTJOverviewCallout'),
  [ActionType.SET_SHOW_PAIR_DEVICE_CALLOUT]: sets('showPairDeviceCallout'),
  [ActionType.LOGOUT]: () => ({
    hasUsedStructuredChat: false,
    hasUnreadChatMessages: false,
    shouldAutoLogin: false,
    useBiometricAuth: false,
  }),
})

export const selectHasUsedStructuredChat = ({ appPreferences }: RootState) =>
  appPreferences.hasUsedStructuredChat
export const selectShouldAutoLogin = ({ appPreferences }: RootState) => appPreferences.shouldAutoLogin
export const selectCanShowPushPermissionsModal = ({ appPreferences }: RootState) =>
  appPreferences.canShowPushPermissionsModal
export const selectHasUnreadChatMessages = ({ appPreferences }: RootState) =>
  appPreferences.hasUnreadChatMessages
export const selectUseBiometricAuth = ({ appPreferences }: RootState) => appPreferences.useBiometricAuth
export const selectCredentialsSaved = ({ appPreferences }: RootState) => appPreferences.credentialsSaved
export const selectSeenSpanishCallout = ({ appPreferences }: RootState) => appPreferences.seenSpanishCallout
export const selectSeenTJOverviewCallout = ({ appPreferences }: RootState) =>
  appPreferences.seenTJOverviewCallout
export const selectShowPairDeviceCallout = ({ appPreferences }: RootState) =>
  appPreferences.showPairDeviceCallout
