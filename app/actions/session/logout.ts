import { captureException } from '@zelto/platform/crashReporter'
import { unbindDevice } from '../../api/deviceBinding'
import { endedSessionApi } from '../../api/endedSession'
import { LOGOUT_API_ENDPOINT } from '../../api/endpoints'
import { retryTemporaryFailures } from '../../api/retryTemporaryFailures'
import { type AsyncAction } from '../../store/actions'
import { logoutRequest } from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectPushNotificationAddress } from '../../store/slices/notifications'
import { selectPersonId } from '../../store/slices/user'
import { registerPhoneAgain } from '../notifications/registerPhoneAgain'
import { clearStoredCredentials } from '../savedLogin/storedCredentials'
import { clearPhone } from './clearPhone'
import { waitForCleanup } from './waitForCleanup'

/**
 * Tells the back end that the session has ended, and repeats that until it can be reached. The notifications to this phone have
 * to end first: after the logout request the back end no longer accepts this session's token.
 */
const endAtBackEnd =
  (api: ReturnType<typeof endedSessionApi>, pushToken: string | null): AsyncAction<Promise<void>> =>
  async dispatch => {
    if (pushToken) {
      const refusedWith = await retryTemporaryFailures(() => unbindDevice(api, pushToken))
      // The session has already ended at the back end.
      if (refusedWith === 401) return
      // By now somebody may have logged in on this phone, and this request may have ended their notifications as well.
      dispatch(registerPhoneAgain()).catch(captureException)
    }
    await retryTemporaryFailures(() => api.post(LOGOUT_API_ENDPOINT, {}))
  }

/** Ends the session on this phone, and then at the back end. Never rejects, since none of the steps does. */
const endSessionFor =
  (reason: 'logout' | 'end'): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    // These have to be read first, because `logoutRequest` removes them from the store.
    const { auth } = getState()
    const api = endedSessionApi(selectWebsiteURL(getState()), auth)
    // After a session that has ended by itself, the person still gets notifications, so that no message of their care team is
    // missed until they log in again.
    const pushToken = reason === 'logout' ? selectPushNotificationAddress(getState()) : null
    const person = selectPersonId(getState())

    // From here on, the app shows the person as logged out.
    dispatch(logoutRequest(reason))
    void dispatch(clearStoredCredentials())
    await waitForCleanup(clearPhone({ reason, person }))
    if (auth.token) void dispatch(endAtBackEnd(api, pushToken))
  }

/**
 * For "Log out". In the app the session is over at once. The promise resolves when the phone is cleaned up, and the back end is
 * told in the background.
 */
export const logout = () => endSessionFor('logout')

/**
 * Does the same for a session that has ended by itself, for example because the back end no longer accepts its token. The login
 * that "Remember Me" has saved is deleted here, too: it has that token, or a password that may have been changed.
 */
export const endSession = () => endSessionFor('end')
