import { type AccountType } from '@zelto/wire/session'
import { reportProgramError } from '../../api/apiError'
import { type AsyncAction } from '../../store/actions'
import { authFailure, authSuccess, loginSuccess } from '../../store/creators/auth'
import { loginErrorText, recordPatient, requestLogin } from './requestLogin'

export interface LoginResult {
  token: string
  /** The account doesn't allow "Remember Me". */
  no_auto_login: boolean
  refresh_token: string
  /** In whole seconds since the epoch. */
  token_expiration: number
  account_type: AccountType
}

/**
 * Logs a person in. The caller opens the next screen. Never rejects: if the login has failed, the result has no token, and the
 * store has the error text for the login form.
 */
export const login =
  (email: string, password: string): AsyncAction<Promise<Partial<LoginResult>>> =>
  async dispatch => {
    try {
      const response = await dispatch(requestLogin(email, password))
      const { token, expiration, refresh_token, no_auto_login, zelto_id } = response
      // An account without a type is that of a patient.
      const account_type = response.account_type ?? 'patient'

      if (account_type !== 'applicant') dispatch(recordPatient(response))
      // Applicants have no user id, which the store writes as 0. A missing `zelto_id` comes later, with their profile.
      else if (zelto_id) dispatch(loginSuccess({ userId: 0, zeltoId: zelto_id, accountType: 'applicant' }))

      dispatch(authSuccess(token, expiration, refresh_token))
      return { token, no_auto_login, refresh_token, token_expiration: expiration, account_type }
    } catch (thrown) {
      reportProgramError(thrown)
      dispatch(authFailure(loginErrorText(thrown)))
      return {}
    }
  }

/** Continues a session whose tokens were saved on the phone. Sends no request. */
export const loginWithToken = (token: string, refreshToken: string, tokenExpiration: number) =>
  authSuccess(token, tokenExpiration, refreshToken)
