import { captureException } from '@zelto/platform/crashReporter'
import { unbindDevice } from '../../api/deviceBinding'
import { endedSessionApi } from '../../api/endedSession'
import { LOGOUT_API_ENDPOINT } from '../../api/endpoints'
import { type CleanupEvent } from '../../api/logoutCleanups'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { logoutRequest } from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectPushNotificationAddress } from '../../store/slices/notifications'
import { selectPersonId } from '../../store/slices/user'
import { bindAgain } from '../notifications/oldAddress'
import { clearStoredCredentials } from '../savedLogin/storedCredentials'
import { clearPhone } from './clearPhone'
import { withPatience } from './withPatience'

/** Removes the binding first, or the back end would go on sending the person's notifications to this phone. */
const endAtBackEnd =
  (api: ReturnType<typeof endedSessionApi>, pushAddress: string | null): AsyncAction<Promise<void>> =>
  async dispatch => {
    if (pushAddress) {
      const refusal = await retryTemporaryFailures(() => unbindDevice(api, pushAddress))
      if (refusal === 401) return
      dispatch(bindAgain()).catch(captureException)
    }
    await retryTemporaryFailures(() => api.post(LOGOUT_API_ENDPOINT, {}))
  }

const end =
  (reason: CleanupEvent['reason']): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { auth } = getState()
    const api = endedSessionApi(selectWebsiteURL(getState()), auth)
    const pushAddress = selectPushNotificationAddress(getState())
    const person = selectPersonId(getState())
    dispatch(logoutRequest())
    void dispatch(clearStoredCredentials())
    await withPatience(clearPhone({ reason, person }))
    if (auth.token) void dispatch(endAtBackEnd(api, pushAddress))
  }

/**
 * "Log out": ends the session in the app at once, then cleans up and tells the back end, as soon as that can be reached.
 * No failure stops a later step.
 */
export const logout = () => end('logout')

/** The same for a session that has ended by itself, such as one that the back end no longer accepts. */
export const endSession = () => end('end')
