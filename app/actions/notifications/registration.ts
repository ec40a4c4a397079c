import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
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
import { selectPushNotificationAddress } from '../../store/slices/notifications'
import { load } from '../load'

/** A quick change of mind must not overtake the one before. */
const inTurn = createQueue()

/**
 * Has the back end send notifications to the phone with this push token. Before the login nothing happens: Today asks the
 * system for the token again.
 */
export const registerPushNotifications =
  (token: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { isRegistered, isTurnedOff, address } = getState().notifications
    const isBound = isRegistered && address === token
    if (isBound || isTurnedOff || !selectIsLoggedIn(getState())) return
    await dispatch(
      load({
        request: registerPushNotificationsRequest,
        run: api => inTurn(() => bindDevice(api, token)),
        success: registerPushNotificationsSuccess,
        failure: registerPushNotificationsFailure,
        defaultText: messages.unknownError,
      }),
    )
    // Turned off before the back end had answered.
    const { notifications } = getState()
    if (notifications.isTurnedOff && notifications.address) await dispatch(unregisterPushNotifications())
  }

export const unregisterPushNotifications = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const address = selectPushNotificationAddress(getState())
  if (!address) {
    dispatch(unregisterPushNotificationsSuccess())
    return
  }
  await dispatch(
    load({
      request: unregisterPushNotificationsRequest,
      run: api => inTurn(() => unbindDevice(api, address)),
      success: unregisterPushNotificationsSuccess,
      failure: unregisterPushNotificationsFailure,
      defaultText: messages.unknownError,
    }),
  )
}
