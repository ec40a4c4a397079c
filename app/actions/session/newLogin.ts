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
 * The login for any form but that of the Login screen, which uses `handleLogin`. At present the app has no other one.
 *
 * Such a form has its own "Remember Me", and shows errors itself: if the login fails, the promise rejects with the text to show.
 * Otherwise the next screen opens. Unlike `handleLogin`, this stores nothing about applicants but their tokens.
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
        no_auto_login: mustNotBeSaved,
      } = response

      if (accountType !== 'applicant') {
        dispatch(recordPatient(response))
        if (rememberMe && !mustNotBeSaved)
          await dispatch(
            saveCredentials({ email, password, token, refreshToken, tokenExpiration, accountType }),
          )
        void storeWebCredentials(email, password)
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
