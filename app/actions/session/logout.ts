import { clearCookies } from '@zelto/platform/cookies'
import { captureException } from '@zelto/platform/crashReporter'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { unbindDevice } from '../../api/deviceBinding'
import { LOGOUT_API_ENDPOINT } from '../../api/endpoints'
import { logoutCleanups } from '../../api/logoutCleanups'
import { type PAClient } from '../../api/PAClient'
import { patientApi } from '../../api/patientApi'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { clientStoreMobile } from '../../storage/clientStoreMobile'
import { type AsyncAction } from '../../store/actions'
import { logoutRequest } from '../../store/creators/auth'
import { selectPushNotificationAddress } from '../../store/slices/notifications'
import { clearStoredCredentials } from '../savedLogin/storedCredentials'

/** Removes the binding first, or this phone would go on showing the person's notifications. */
const endAtBackEnd = async (api: PAClient, pushAddress: string | null) => {
  if (pushAddress) await unbindDevice(api, pushAddress).catch(() => {})
  await api.post(LOGOUT_API_ENDPOINT, {}).catch(() => {})
}

/**
 * Ends the session in the app at once, then cleans up and tells the back end. No failure stops a later step. `hasExpired`
 * says that the session has ended by itself.
 */
export const logout =
  (hasExpired = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const api = patientApi(getState())
    const pushAddress = selectPushNotificationAddress(getState())
    dispatch(logoutRequest())
    void dispatch(clearStoredCredentials())
    clearCookies().catch(() => {})
    disposeTransferSession(FILE_TRANSFER_SESSION_ID).catch(() => {})
    await Promise.all(logoutCleanups().map(cleanUp => cleanUp(hasExpired).catch(captureException)))
    clientStoreMobile().logout().catch(captureException)
    void endAtBackEnd(api, pushAddress)
  }
