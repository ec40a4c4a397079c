import { webCredentials } from '@zelto/platform/webCredentials'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'
import { login } from '../session/login'

/**
 * Logs in with the password that iOS has saved for the patients' website, if there is one. Returns the access token, or false if
 * nobody could be logged in.
 */
export const tryLoggingInWithSharedWebCredentials =
  (): AsyncAction<Promise<string | false>> => async dispatch => {
    const { username, password } = (await webCredentials.request().catch(() => null)) ?? {}
    if (!username || !password) return false
    // If the login is refused, the form on the Login screen is filled in.
    dispatch(setAuthEmail(username))
    dispatch(setAuthPassword(password))
    const { token } = await dispatch(login(username, password))
    return token ?? false
  }
