import { isIOS } from '@zelto/platform/name'
import { readStoredCredentials } from '../../storage/credentialEntries'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail } from '../../store/creators/auth'
import { setAccountType } from '../../store/creators/user'
import { loginWithToken } from '../session/login'
import { logAutoLoginEvent } from './logAutoLoginEvent'
import { tryLoggingInWithSharedWebCredentials } from './tryLoggingInWithSharedWebCredentials'

/**
 * Continues the session whose tokens are saved on the phone. If none are saved, iOS may have a login for the patients' website,
 * which works here as well. Returns the access token, or false if nobody could be logged in.
 */
export const logInWithSavedToken = (): AsyncAction<Promise<string | false>> => async dispatch => {
  logAutoLoginEvent('Started Auto Login')
  const saved = await readStoredCredentials()
  // The secret is a password only if a biometric check protects the login, and then `logInWithBiometrics` runs instead.
  const { username, secret: token, refreshToken = '', tokenExpiration = 0, accountType = 'patient' } = saved
  // If no login is saved, this is only a default. A successful login below replaces it.
  dispatch(setAccountType(accountType))

  if (username && token) {
    dispatch(setAuthEmail(username))
    // Only stores the tokens, so it can't fail. If they have expired, the first request of the session renews them.
    dispatch(loginWithToken(token, refreshToken, Number(tokenExpiration)))
    logAutoLoginEvent('Success Auto Login Token')
    return token
  }

  if (!isIOS()) {
    logAutoLoginEvent('Failed Auto Login')
    return false
  }
  const newToken = await dispatch(tryLoggingInWithSharedWebCredentials())
  if (newToken) logAutoLoginEvent('Success Auto Login Web Credentials')
  return newToken
}
