import { clearCookies } from '@zelto/platform/cookies'
import { captureException } from '@zelto/platform/crashReporter'
import { disposeTransferSession } from '@zelto/platform/fileTransfer'
import { LOGOUT_API_ENDPOINT } from '../../api/endpoints'
import { post } from '../../api/httpClient'
import { logoutCleanups } from '../../api/logoutCleanups'
import { FILE_TRANSFER_SESSION_ID } from '../../constants'
import { clientStoreMobile } from '../../storage/clientStoreMobile'
import { type AsyncAction } from '../../store/actions'
import { logoutRequest } from '../../store/creators/auth'
import { selectAuthToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { clearStoredCredentials } from '../savedLogin/storedCredentials'

/** Ends the session in the app at once, then cleans up and tells the back end. No failure stops a later step. */
export const logout = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const websiteURL = selectWebsiteURL(getState())
  const token = selectAuthToken(getState())
  dispatch(logoutRequest())
  void dispatch(clearStoredCredentials())
  clearCookies().catch(() => {})
  disposeTransferSession(FILE_TRANSFER_SESSION_ID).catch(() => {})
  await Promise.all(logoutCleanups().map(cleanUp => cleanUp().catch(captureException)))
  clientStoreMobile().logout().catch(captureException)
  post(websiteURL, LOGOUT_API_ENDPOINT, {}, token).catch(() => {})
}
