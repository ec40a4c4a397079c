import { webCredentials } from '@zelto/platform/webCredentials'
import { type AsyncAction } from '../../store/actions'
import { setAuthEmail, setAuthPassword } from '../../store/creators/auth'
import { login } from '../session/login'
import { WEB_CREDENTIALS_DOMAIN } from './storeWebCredentials'

/** Logs in with the login that iOS has saved for the patients' website. Gives the access token, or false. */
export const tryLoggingInWithSharedWebCredentials =
  (): AsyncAction<Promise<string | false>> => async dispatch => {
    const { username, password } =
      (await webCredentials.request(WEB_CREDENTIALS_DOMAIN).catch(() => null)) ?? {}
    if (!username || !password) return false
    dispatch(setAuthEmail(username))
    dispatch(setAuthPassword(password))
    const { token } = await dispatch(login(username, password))
    return token ?? false
  }
