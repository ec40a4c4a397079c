import { reportProgramError } from '../../api/apiError'
import { type AsyncAction } from '../../store/actions'
import { authFailure, authSuccess, clearResetPassword } from '../../store/creators/auth'
import { saveCredentials } from '../savedLogin/saveCredentials'
import { storeWebCredentials as saveInPasswordManager } from '../savedLogin/storeWebCredentials'
import { redirectSuccessfulLogin } from './redirectSuccessfulLogin'
import { loginErrorText, recordPatient, requestLogin } from './requestLogin'

interface LoginForm {
  email: string
  password: string
  rememberMe?: boolean
}

/**
 * Logs in from a form that shows errors itself: if the login fails, the promise rejects with the text to show. Otherwise the next
 * screen opens. The Login screen uses `handleLogin` instead.
 */
export const newLogin =
  ({ email, password, rememberMe = false }: LoginForm): AsyncAction<Promise<void>> =>
  async dispatch => {
    dispatch(clearResetPassword())
    try {
      const response = await dispatch(requestLogin(email, password))
      const {
        token,
        refresh_token: refreshToken,
        expiration: tokenExpiration,
        account_type: accountType,
        no_auto_login: isRememberMeForbidden,
      } = response

      // Applicants can't save their login with this form.
      if (accountType !== 'applicant') {
        dispatch(recordPatient(response))
        if (rememberMe && !isRememberMeForbidden)
          await dispatch(
            saveCredentials({ email, password, token, refreshToken, tokenExpiration, accountType }),
          )
        // Needs no "Remember Me": iOS only gives the password to the app when the person chooses it there.
        void saveInPasswordManager(email, password)
      }

      dispatch(authSuccess(token, tokenExpiration, refreshToken))
      await redirectSuccessfulLogin(accountType)
    } catch (thrown) {
      reportProgramError(thrown)
      const text = loginErrorText(thrown)
      dispatch(authFailure(text))
      throw text
    }
  }
