import { reportProgramError } from '../../api/apiError'
import { type AsyncAction } from '../../store/actions'
import { authFailure, authSuccess, clearResetPassword } from '../../store/creators/auth'
import { saveCredentials } from '../savedLogin/saveCredentials'
import { storeWebCredentials } from '../savedLogin/storeWebCredentials'
import { redirectSuccessfulLogin } from './redirectSuccessfulLogin'
import { loginErrorText, recordPatient, requestLogin } from './requestLogin'

interface LoginForm {
  email: string
  password: string
  rememberMe?: boolean
}

/**
 * Logs in with the values of a form, and opens the next screen. Rejects with the text to show if the login has failed.
 *
 * No screen calls this function at present; the login form uses `handleLogin`. Unlike that one, it stores nothing about
 * applicants but their tokens.
 */
export const newLogin =
  ({ email, password, rememberMe = false }: LoginForm): AsyncAction<Promise<void>> =>
  async dispatch => {
    dispatch(clearResetPassword())
    try {
      const response = await dispatch(requestLogin(email, password))
      const { token, refresh_token: refreshToken, expiration, account_type: accountType } = response

      if (accountType !== 'applicant') {
        dispatch(recordPatient(response))
        if (rememberMe && !response.no_auto_login)
          await dispatch(
            saveCredentials({
              email,
              password,
              token,
              refreshToken,
              tokenExpiration: expiration,
              accountType,
            }),
          )
        void storeWebCredentials(email, password)
      }

      dispatch(authSuccess(token, expiration, refreshToken))
      await redirectSuccessfulLogin(accountType)
    } catch (thrown) {
      reportProgramError(thrown)
      const text = loginErrorText(thrown)
      dispatch(authFailure(text))
      throw text
    }
  }
