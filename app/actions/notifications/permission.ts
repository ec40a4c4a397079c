import { captureException } from '@zelto/platform/crashReporter'
import { isAndroid, isIOS, platformName } from '@zelto/platform/name'
import { push } from '@zelto/platform/push'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { navigateToPushNotifcationsPermissionModal as openPermissionModal } from '../../navigation/modals'
import { whenNoWindowIsOpen } from '../../navigation/openWindows'
import { type AsyncAction } from '../../store/actions'
import {
  osPermissionsNeeded,
  setPushNotificationsTurnedOff,
  updateNotificationSettings,
} from '../../store/creators/notifications'
import { selectCanShowPushPermissionsModal } from '../../store/slices/appPreferences'
import {
  selectCanRequestNotificationPermissions,
  selectHasAnsweredPushQuestion,
} from '../../store/slices/notifications'
import { sessionCheck } from '../sessionCheck'
import { unregisterPushNotifications } from './registration'
import { requestPushToken } from './requestPushToken'

/** Reports an error of the push library instead of rejecting, because the app works without notifications, too. */
const reportErrors =
  (action: AsyncAction<Promise<unknown>>): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await action(dispatch, getState)
    } catch (error) {
      captureException(error, { extra: { ...(error as object) } })
    }
  }

/**
 * Compares the system's settings with the person's choice in the app. Registers this phone for notifications if both allow them,
 * and otherwise unregisters it. The system's settings can change at any time, so this runs at each return to the app.
 */
export const comparePushNotificationSettings = () =>
  reportErrors(async (dispatch, getState) => {
    // Also true if an iPhone allows nothing but the number on the app's icon, which needs the registration, too. `allowsAlerts`
    // below is false then.
    const { isGranted } = await push.getPermission()
    const { isRegistered, isTurnedOff, address: registeredToken } = getState().notifications
    const shouldBeRegistered = isGranted && !isTurnedOff
    dispatch(updateNotificationSettings(isGranted, isRegistered && shouldBeRegistered))
    // `registerPushNotifications` gets the token. Also requested for a registered phone, because the system may have replaced it.
    if (shouldBeRegistered) await requestPushToken()
    else if (registeredToken) await dispatch(unregisterPushNotifications())
  })

/** Repeats the registration of this phone if it has failed and may succeed later, for example because there was no connection. */
export const retryFailedRegistration = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const { isRegistered, isRefused } = getState().notifications
  if (!isRegistered && !isRefused) await dispatch(comparePushNotificationSettings())
}

const SYSTEM_NAMES = { ios: 'iOS', android: 'Android' }

/** Opens a dialog that explains how to allow notifications in the system's settings. */
export const alertOSPermissionsNeeded = (): AsyncAction => dispatch => {
  dispatch(osPermissionsNeeded())
  const title = messages.enableNotificationsTitle
  if (platformName === 'web') {
    showDialog({ title, message: messages.notificationsOnPhonesOnly })
    return
  }
  showDialog({
    title,
    message: messages.enableNotifications,
    values: { system: SYSTEM_NAMES[platformName] },
    buttons: [
      { label: messages.openSystemSettings, onPress: () => void push.openSettings() },
      { label: messages.ok },
    ],
  })
}

/**
 * Turns the person's notifications on this phone on or off. If the system doesn't allow them, a dialog explains how to change
 * that.
 */
export const setPushNotificationsPreference = (isEnabled: boolean) =>
  reportErrors(async dispatch => {
    dispatch(setPushNotificationsTurnedOff(!isEnabled))
    if (!isEnabled) {
      await dispatch(unregisterPushNotifications())
      return
    }
    const { allowsAlerts } = await push.requestPermission()
    if (!allowsAlerts) dispatch(alertOSPermissionsNeeded())
    await dispatch(comparePushNotificationSettings())
  })

/** Asks the person whether they want notifications, unless they have answered before. Runs when the Today screen opens. */
export const offerPushNotifications = () =>
  reportErrors(async (_dispatch, getState) => {
    if (isAndroid() && selectCanRequestNotificationPermissions(getState())) await push.requestPermission()

    // iOS asks this question only once. So a modal explains first what notifications are good for, and its button leads to the
    // question.
    if (!isIOS() || !selectCanShowPushPermissionsModal(getState())) return
    // On a shared iPhone, somebody else may have logged in since this person has answered.
    if (selectHasAnsweredPushQuestion(getState())) return
    const isSameSession = sessionCheck(getState)
    const { allowsAlerts } = await push.getPermission()
    if (allowsAlerts) return
    // Right after a login, guidance about a reading may open.
    whenNoWindowIsOpen(() => {
      if (isSameSession()) void openPermissionModal()
    })
  })
