import { push } from '@zelto/platform/push'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { pushTokenReplaced, unregisterPushNotificationsSuccess } from '../../store/creators/notifications'
import {
  selectHasOldPushAddress,
  selectIsRegisteredForPushNotifications,
} from '../../store/slices/notifications'
import { requestPushToken } from './requestPushToken'

// After a logout the phone must no longer show the person's notifications, even if the back end can't be told.

/**
 * What is still done for an earlier session may end the binding of somebody who has logged in since, also if it is the
 * same person. So this phone is then bound once more.
 */
export const registerPhoneAgain = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  if (!selectIsRegisteredForPushNotifications(getState())) return
  dispatch(unregisterPushNotificationsSuccess())
  await requestPushToken()
}

/** Tries until it works, if need be again after the next start of the app. */
export const replaceOldPushToken = (): AsyncAction<Promise<unknown>> => (dispatch, getState) =>
  retryTemporaryFailures(async () => {
    if (!selectHasOldPushAddress(getState())) return
    await push.giveUpToken()
    dispatch(pushTokenReplaced())
    await dispatch(registerPhoneAgain())
  })
