import { clearCookies } from '@zelto/platform/cookies'
import { captureException } from '@zelto/platform/crashReporter'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { unbindDevice } from '../../api/deviceBinding'
import { endedSessionApi } from '../../api/endedSession'
import { LOGOUT_API_ENDPOINT } from '../../api/endpoints'
import { insist } from '../../api/insist'
import { logoutCleanups } from '../../api/logoutCleanups'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { clientStoreMobile } from '../../storage/clientStoreMobile'
import { type AsyncAction } from '../../store/actions'
import { logoutRequest } from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { selectPushNotificationAddress } from '../../store/slices/notifications'
import { selectPersonId } from '../../store/slices/user'
import { bindAgain } from '../notifications/oldAddress'
import { clearStoredCredentials } from '../savedLogin/storedCredentials'

/** Removes the binding first, or the back end would go on sending the person's notifications to this phone. */
const endAtBackEnd =
  (api: ReturnType<typeof endedSessionApi>, pushAddress: string | null): AsyncAction<Promise<void>> =>
  async dispatch => {
    if (pushAddress) {
      const refusal = await insist(() => unbindDevice(api, pushAddress))
      if (refusal === 401) return
      dispatch(bindAgain()).catch(captureException)
    }
    await insist(() => api.post(LOGOUT_API_ENDPOINT, {}))
  }

const end =
  (isByPerson: boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { auth } = getState()
    const api = endedSessionApi(selectWebsiteURL(getState()), auth)
    const pushAddress = selectPushNotificationAddress(getState())
    const person = selectPersonId(getState())
    dispatch(logoutRequest())
    void dispatch(clearStoredCredentials())
    clearCookies().catch(() => {})
    disposeTransferSession(FILE_TRANSFER_SESSION_ID).catch(() => {})
    await Promise.all(logoutCleanups().map(cleanUp => cleanUp(isByPerson, person).catch(captureException)))
    clientStoreMobile().logout().catch(captureException)
    if (auth.token) void dispatch(endAtBackEnd(api, pushAddress))
  }

/**
 * "Log out": ends the session in the app at once, then cleans up and tells the back end, as soon as that can be reached.
 * No failure stops a later step.
 */
export const logout = () => end(true)

/** The same for a session that has ended by itself, such as one that the back end no longer accepts. */
export const endSession = () => end(false)
