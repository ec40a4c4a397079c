import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { isRefusal } from '../../api/apiError'
import { bindDevice, unbindDevice } from '../../api/deviceBinding'
import { type AsyncAction } from '../../store/actions'
import {
  registerPushNotificationsFailure,
  registerPushNotificationsRequest,
  registerPushNotificationsSuccess,
  unregisterPushNotificationsFailure,
  unregisterPushNotificationsRequest,
  unregisterPushNotificationsSuccess,
} from '../../store/creators/notifications'
import { selectIsLoggedIn } from '../../store/slices/auth'
import { selectPushNotificationAddress as selectRegisteredToken } from '../../store/slices/notifications'
import { load } from '../load'

// The back end sends a person's notifications to the phones that are registered there by their push tokens. The store has:
//
// - `isTurnedOff`: whether the person has turned notifications off.
// - `isRegistered`: whether this phone is registered. Changes at the start of a request, and is reversed if that fails.
// - `address`: the token with which this phone is registered, or null. Only changes once a request has succeeded.

/**
 * Sends these requests one after the other. A person may turn notifications off and on again quickly, and then the last choice
 * has to arrive last.
 */
const sendInOrder = createQueue()

/**
 * Registers this phone for the person's notifications. The push library calls this with the phone's token each time that the
 * token is requested. Does nothing before the login; `comparePushNotificationSettings` requests the token again after it.
 */
export const registerPushNotifications =
  (token: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { isRegistered, isTurnedOff, address: registeredToken } = getState().notifications
    const isTokenRegistered = isRegistered && registeredToken === token
    if (isTokenRegistered || isTurnedOff || !selectIsLoggedIn(getState())) return

    await dispatch(
      load({
        request: registerPushNotificationsRequest,
        run: api => sendInOrder(() => bindDevice(api, token)),
        success: registerPushNotificationsSuccess,
        failure: (text, status) => registerPushNotificationsFailure(text, isRefusal({ status })),
        defaultText: messages.unknownError,
      }),
    )

    // The person may have turned notifications off during the request. At that time there was no registered token to remove.
    if (getState().notifications.isTurnedOff && selectRegisteredToken(getState()))
      await dispatch(unregisterPushNotifications())
  }

/** Ends the notifications to this phone. */
export const unregisterPushNotifications = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const registeredToken = selectRegisteredToken(getState())
  if (!registeredToken) {
    dispatch(unregisterPushNotificationsSuccess())
    return
  }
  await dispatch(
    load({
      request: unregisterPushNotificationsRequest,
      run: api => sendInOrder(() => unbindDevice(api, registeredToken)),
      success: unregisterPushNotificationsSuccess,
      failure: unregisterPushNotificationsFailure,
      defaultText: messages.unknownError,
    }),
  )
}
