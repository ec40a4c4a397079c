import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { trimEmail } from '@zelto/utils/validation'
import { type LoginRequest, type LoginResponse } from '@zelto/wire/session'
import { errorStatus } from '../../api/apiError'
import { LOGIN_API_ENDPOINT } from '../../api/endpoints'
import { post } from '../../api/httpClient'
import { detectFastClock } from '../../api/tokenExpiration'
import { type AsyncAction } from '../../store/actions'
import { setAutoLogin } from '../../store/creators/appPreferences'
import { authRequest, loginSuccess } from '../../store/creators/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { clearCookiesOfOthers } from './clearCookiesOfOthers'
import { switchToPerson } from './switchToPerson'

/**
 * The request that `login` and `newLogin` share. Also deletes what another person has left on the phone. The session only begins
 * when the caller puts the tokens of the response into the store (`authSuccess`). Rejects if the login has failed;
 * `loginErrorText` has the text for that.
 */
export const requestLogin =
  (email: string, password: string): AsyncAction<Promise<LoginResponse>> =>
  async (dispatch, getState) => {
    dispatch(authRequest())
    await clearCookiesOfOthers(email)

    // Only the back end gets the address without what the phone has added. On the phone it is stored and compared as it was typed:
    // with a space that wasn't there last time, the call above has deleted the person's own cookies. That does no harm, because this
    // login sets new ones.
    const body: LoginRequest = { email: trimEmail(email), password }
    const response: Partial<LoginResponse> | undefined = await post(
      selectWebsiteURL(getState()),
      LOGIN_API_ENDPOINT,
      body,
    )
    if (!response?.token || typeof response.token !== 'string')
      throw new Error('The answer to the login holds no token')

    const login = response as LoginResponse
    detectFastClock(login.expiration)
    await dispatch(switchToPerson({ email, zeltoId: login.zelto_id, userId: login.user_id }))
    return login
  }

/** Puts a patient's id into the store, and turns off "Remember Me" if their account doesn't allow it. */
export const recordPatient =
  ({ no_auto_login, user_id }: LoginResponse): AsyncAction =>
  dispatch => {
    if (no_auto_login) dispatch(setAutoLogin(false))
    if (user_id) dispatch(loginSuccess({ userId: user_id }))
  }

/** The text to show after a failed login. The back end nests it one level deeper than the texts of other errors. */
export const loginErrorText = (thrown: unknown): string => {
  if (errorStatus(thrown) === 429) return intlFormatMessage(messages.LOGIN_RATE_LIMIT_ERROR)
  const { error } = (thrown ?? {}) as { error?: { error?: unknown } }
  return typeof error?.error === 'string' && error.error
    ? error.error
    : intlFormatMessage(messages.loginFailed)
}
