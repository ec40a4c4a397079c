import { push } from '@zelto/platform/push'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { pushTokenReplaced } from '../../store/creators/notifications'
import { selectHasOldPushAddress } from '../../store/slices/notifications'
import { registerPhoneAgain } from './registerPhoneAgain'

/**
 * Replaces the phone's push token after a logout. From then on the phone no longer gets notifications of the person who has
 * logged out, even if the back end couldn't be told. Repeated until it works, also after the next start of the app.
 */
export const replaceOldPushToken = (): AsyncAction<Promise<unknown>> => (dispatch, getState) =>
  retryTemporaryFailures(async () => {
    if (!selectHasOldPushAddress(getState())) return
    await push.giveUpToken()
    dispatch(pushTokenReplaced())
    await dispatch(registerPhoneAgain())
  })
