import { type AsyncAction } from '../../store/actions'
import { unregisterPushNotificationsSuccess } from '../../store/creators/notifications'
import { selectIsRegisteredForPushNotifications } from '../../store/slices/notifications'
import { requestPushToken } from './requestPushToken'

/**
 * Repeats the registration of this phone, if somebody is logged in and has one. Call this when the back end may have lost it,
 * because the phone's token was replaced, or because an earlier session was ended late.
 */
export const registerPhoneAgain = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (!selectIsRegisteredForPushNotifications(getState())) return
  // `registerPushNotifications` would skip a token that counts as registered.
  dispatch(unregisterPushNotificationsSuccess())
  await requestPushToken()
}
