import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type AccountType, type LoginResponse, type LoginRequest } from '@zelto/wire/session'
import { errorStatus, reportProgramError } from '../../api/apiError'
import { LOGIN_API_ENDPOINT } from '../../api/endpoints'
import { post } from '../../api/httpClient'
import { detectFastClock } from '../../api/tokenExpiration'
import { type AsyncAction } from '../../store/actions'
import { setAutoLogin } from '../../store/creators/appPreferences'
import {
  authFailure,
  authRequest,
  authSuccess,
  clearResetPassword,
  loginSuccess,
} from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { saveCredentials } from '../savedLogin/saveCredentials'
import { storeWebCredentials } from '../savedLogin/storeWebCredentials'
import { clearCookiesOfOthers } from './clearCookiesOfOthers'
import { redirectSuccessfulLogin } from './redirectSuccessfulLogin'
import { takeOver } from './takeOver'

export interface LoginResult {
  token: string
  no_auto_login: boolean
  refresh_token: string
  /** In whole seconds since the epoch. */
  token_expiration: number
  account_type: AccountType
}

/** Everyone who isn't an applicant counts as a patient. */
const isApplicant = ({ account_type }: LoginResponse) => account_type === 'applicant'

const requestLogin =
  (email: string, password: string): AsyncAction<Promise<LoginResponse>> =>
  async (dispatch, getState) => {
    dispatch(authRequest())
    await clearCookiesOfOthers(email)
    const body: LoginRequest = { email: email.trim(), password }
    const answer: Partial<LoginResponse> | undefined = await post(
      selectWebsiteURL(getState()),
      LOGIN_API_ENDPOINT,
      body,
    )
    if (!answer?.token || typeof answer.token !== 'string')
      throw new Error('The answer to the login holds no token')
    const loggedIn = answer as LoginResponse
    detectFastClock(loggedIn.expiration)
    await dispatch(takeOver(email, loggedIn.zelto_id, loggedIn.user_id))
    return loggedIn
  }

const recordPatient =
  ({ no_auto_login, user_id }: LoginResponse): AsyncAction =>
  dispatch => {
    if (no_auto_login) dispatch(setAutoLogin(false))
    if (user_id) dispatch(loginSuccess({ userId: user_id }))
  }

/** The error text of a refused login. The back end nests it one level deeper than other error texts. */
const refusalText = (thrown: unknown): string => {
  if (errorStatus(thrown) === 429) return intlFormatMessage(messages.LOGIN_RATE_LIMIT_ERROR)
  const { error } = (thrown ?? {}) as { error?: { error?: unknown } }
  return typeof error?.error === 'string' && error.error
    ? error.error
    : intlFormatMessage(messages.loginFailed)
}

/** Never rejects. If the login failed, the result has no token and the store holds the error. */
export const login =
  (email: string, password: string): AsyncAction<Promise<Partial<LoginResult>>> =>
  async dispatch => {
    try {
      const answer = await dispatch(requestLogin(email, password))
      const { token, expiration, refresh_token, no_auto_login, zelto_id } = answer
      if (!isApplicant(answer)) dispatch(recordPatient(answer))
      else if (zelto_id) dispatch(loginSuccess({ userId: 0, zeltoId: zelto_id, accountType: 'applicant' }))
      dispatch(authSuccess(token, expiration, refresh_token))
      return {
        token,
        no_auto_login,
        refresh_token,
        token_expiration: expiration,
        account_type: answer.account_type ?? 'patient',
      }
    } catch (thrown) {
      reportProgramError(thrown)
      dispatch(authFailure(refusalText(thrown)))
      return {}
    }
  }

/** Logs in and shows the next screen. Rejects with the text to show. */
export const newLogin =
  ({
    email,
    password,
    rememberMe,
  }: {
    email: string
    password: string
    rememberMe?: boolean
  }): AsyncAction<Promise<void>> =>
  async dispatch => {
    dispatch(clearResetPassword())
    try {
      const answer = await dispatch(requestLogin(email, password))
      if (!isApplicant(answer)) {
        dispatch(recordPatient(answer))
        const { token, refresh_token, expiration, account_type } = answer
        if (rememberMe && !answer.no_auto_login)
          await dispatch(saveCredentials(email, password, token, refresh_token, expiration, account_type))
        void storeWebCredentials(email, password)
      }
      dispatch(authSuccess(answer.token, answer.expiration, answer.refresh_token))
      await redirectSuccessfulLogin(answer.account_type)
    } catch (thrown) {
      reportProgramError(thrown)
      const text = refusalText(thrown)
      dispatch(authFailure(text))
      throw text
    }
  }

/** Restores a session that was saved on the device. */
export const loginWithToken = (token: string, refreshToken: string, tokenExpiration: number) =>
  authSuccess(token, tokenExpiration, refreshToken)
