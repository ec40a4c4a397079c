import { captureException } from '@zelto/platform/crashReporter'
import { isAndroid, isIOS, platformName } from '@zelto/platform/name'
import { push } from '@zelto/platform/push'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { navigateToPushNotifcationsPermissionModal } from '../../navigation/modals'
import { type AsyncAction } from '../../store/actions'
import {
  osPermissionsNeeded,
  setPushNotificationsTurnedOff,
  updateNotificationSettings,
} from '../../store/creators/notifications'
import { selectCanShowPushPermissionsModal } from '../../store/slices/appPreferences'
import { selectCanRequestNotificationPermissions } from '../../store/slices/notifications'
import { unregisterPushNotifications } from './registration'
import { requestPushToken } from './requestPushToken'

/** A failure of the push library is reported, and the person goes on without notifications. */
const reported =
  (action: AsyncAction<Promise<unknown>>): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await action(dispatch, getState)
    } catch (error) {
      captureException(error, { extra: { ...(error as object) } })
    }
  }

/** Binds this phone at the back end, or removes the binding, according to what the system and the person allow. */
export const comparePushNotificationSettings = () =>
  reported(async (dispatch, getState) => {
    const { isGranted } = await push.getPermission()
    const { isRegistered, isTurnedOff, address } = getState().notifications
    const isWanted = isGranted && !isTurnedOff
    dispatch(updateNotificationSettings(isGranted, isWanted && isRegistered))
    // The token may have changed, so it is asked for even if the phone is bound.
    if (isWanted) await requestPushToken()
    else if (address) await dispatch(unregisterPushNotifications())
  })

const SYSTEM_NAMES = { ios: 'iOS', android: 'Android' }

/** Explains how to allow notifications in the system's settings. */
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

/** Turns notifications on or off, as the person wishes. */
export const setPushNotificationsPreference = (isEnabled: boolean) =>
  reported(async dispatch => {
    dispatch(setPushNotificationsTurnedOff(!isEnabled))
    if (!isEnabled) return dispatch(unregisterPushNotifications())
    const { allowsAlerts } = await push.requestPermission()
    if (!allowsAlerts) dispatch(alertOSPermissionsNeeded())
    return dispatch(comparePushNotificationSettings())
  })

/** Asks people who come to Today whether they want notifications, unless they have answered before. */
export const offerPushNotifications = () =>
  reported(async (_dispatch, getState) => {
    if (isAndroid() && selectCanRequestNotificationPermissions(getState())) await push.requestPermission()
    // On iOS the system asks only once, so first the app says what notifications are good for.
    if (!isIOS() || !selectCanShowPushPermissionsModal(getState())) return
    const { allowsAlerts } = await push.getPermission()
    if (!allowsAlerts) await navigateToPushNotifcationsPermissionModal()
  })
