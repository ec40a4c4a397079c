import { createReducer } from '../createReducer'
import {
  setAutoLogin,
  setCanShowPushNotificationPermissionsModal,
  setCredentialsSaved,
  setHasUnreadChatMessages,
  setHasUsedStructuredChat,
  setSeenSpanishCallout,
  setSeenTJOverviewCallout,
  setShowPairDeviceCallout,
  setUseBiometricAuth,
} from '../creators/appPreferences'
import { logoutRequest, personLoggedIn } from '../creators/auth'
import { type RootState } from '../rootReducer'

/**
 * What people have chosen or seen on this phone. The app stores this state on the phone, so the names of the fields can't
 * change.
 */
export interface AppPreferencesSliceState {
  hasUsedStructuredChat: boolean
  /** Whether the app logs the person in with the saved credentials when it starts. */
  shouldAutoLogin: boolean
  canShowPushPermissionsModal: boolean
  hasUnreadChatMessages: boolean
  /** Whether face or finger protect the saved login. Undefined until the person has chosen. */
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

/** The fields that belong to a person, and don't stay for the next one. */
const personalFields = { hasUsedStructuredChat: false, hasUnreadChatMessages: false }

export const appPreferences = createReducer(initial, mergeOn => {
  mergeOn(setAutoLogin, ({ payload }) => ({ shouldAutoLogin: payload }))
  mergeOn(setUseBiometricAuth, ({ payload }) => ({ useBiometricAuth: payload }))
  mergeOn(setCredentialsSaved, ({ payload }) => ({ credentialsSaved: payload }))
  mergeOn(setCanShowPushNotificationPermissionsModal, ({ payload }) => ({
    canShowPushPermissionsModal: payload,
  }))
  mergeOn(setHasUnreadChatMessages, ({ payload }) => ({ hasUnreadChatMessages: payload }))
  mergeOn(setHasUsedStructuredChat, ({ payload }) => ({ hasUsedStructuredChat: payload }))
  mergeOn(setSeenSpanishCallout, ({ payload }) => ({ seenSpanishCallout: payload }))
  mergeOn(setSeenTJOverviewCallout, ({ payload }) => ({ seenTJOverviewCallout: payload }))
  mergeOn(setShowPairDeviceCallout, ({ payload }) => ({ showPairDeviceCallout: payload }))
  mergeOn(logoutRequest, () => ({ ...personalFields, shouldAutoLogin: false, useBiometricAuth: false }))
  mergeOn(personLoggedIn, ({ isSame }) =>
    isSame ? {} : { ...personalFields, canShowPushPermissionsModal: true },
  )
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
