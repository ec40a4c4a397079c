import { isIOS } from '@zelto/platform/name'
import { readStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { loginWithToken } from '../session/login'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { tryLoggingInWithSharedWebCredentials } from './tryLoggingInWithSharedWebCredentials'

/** Restores the saved session, or asks iOS for a login if none was saved. Gives the access token, or false. */
export const logInWithSavedToken = (): AsyncAction<Promise<string | false>> => async dispatch => {
  logAutoLoginEvent('Started Auto Login')
  const saved = await readStoredCredentials()
  const { username, secret, refreshToken = '', tokenExpiration = 0, accountType = 'patient' } = saved
  dispatch(setAccountType(accountType))
  if (username && secret) {
    dispatch(setAuthEmail(username))
    dispatch(loginWithToken(secret, refreshToken, Number(tokenExpiration)))
    logAutoLoginEvent('Success Auto Login Token')
    return secret
  }
  if (!isIOS()) {
    logAutoLoginEvent('Failed Auto Login')
    return false
  }
  const token = await dispatch(tryLoggingInWithSharedWebCredentials())
  if (token) logAutoLoginEvent('Success Auto Login Web Credentials')
  return token
}
