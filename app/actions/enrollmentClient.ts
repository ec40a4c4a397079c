import { type RestClient } from '@zelto/components/context/clients'
import { formatBody, formatResponse } from '@zelto/utils/keyCase'
import { type ApplicantAccountRequest } from '@zelto/wire/enrollment'
import { errorStatus } from '../api/apiError'
import { headersFor } from '../api/headers'
import { NetworkError } from '../api/NetworkError'
import { reportFailure } from '../api/reportFailure'
import { request } from '../api/request'
import { type RequestFailure } from '../api/RequestFailure'
import { sendWithToken } from '../api/sendWithToken'
import { FULL_LOGGED_OUT_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { authSuccess } from '../store/creators/auth'
import { setEnrollmentUser } from '../store/creators/enrollment'
import { setAccountType } from '../store/creators/user'
import { currentStore } from '../store/currentStore'
import { selectAuthToken } from '../store/slices/auth'
import { selectEnrollmentURL } from '../store/slices/config'
import { clearCookiesOfOthers } from './session/clearCookiesOfOthers'
import { switchToPerson } from './session/switchToPerson'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler } from './statusHandlers'

const API = '/api/v1'
export const USERS_ENDPOINT = `${API}/users`

export const checkAndUpdatePrefix = (path: string) => {
  const fullPath = path.startsWith('/') ? path : `/${path}`
  return fullPath.startsWith(API) ? fullPath : API + fullPath
}

const send = async (url: string, init: RequestInit, onHeaders?: (headers: Headers) => void) => {
  try {
    return await request(url, init, { onHeaders })
  } catch (thrown) {
    const refusal = thrown as RequestFailure
    const failure = refusal.status ? new NetworkError(url, refusal.details) : refusal
    void reportFailure(failure, { url, method: init.method })
    throw failure
  }
}

/** Shows Login, and why, before the logout, so that no screen of the session is left without its data. */
const logoutOnUnauthorized = async () => {
  const { dispatch, getState } = currentStore()
  const isSameSession = sessionCheck(getState)
  await setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_OUT_ROOT)
  if (isSameSession()) await dispatch(loginErrorHandler(401))
}

const call = async (method: string, path: string, given?: unknown, credentials?: 'include') => {
  const body = given ? formatBody(given) : undefined
  const state = currentStore().getState()
  const url = selectEnrollmentURL(state) + checkAndUpdatePrefix(path)
  const token = selectAuthToken(state)
  try {
    return await sendWithToken(token, current =>
      send(url, { method, credentials, body, headers: headersFor(body, current) }),
    )
  } catch (failure) {
    // Whoever is signing up has no session yet, and keeps what they have typed.
    if (token && errorStatus(failure) === 401) void logoutOnUnauthorized()
    throw failure
  }
}

/*
 * The enrollment portal, for the current session. A call fails with a `NetworkError` if the portal refuses it. If that
 * is because the session has ended, Login is shown.
 */

/** Gives the answer with its keys in camel case. */
export const epGet = async <Answer = any>(path: string) => formatResponse<Answer>(await call('GET', path))

/** The keys of the body are sent in snake case; those of the answer stay as they are. */
export const epPost = (path: string, body?: unknown): Promise<any> => call('POST', path, body)
/** Without a record in the answer it gives {}: forms take nothing for the end of the session. */
export const epPatch = async (path: string, body?: unknown): Promise<any> =>
  (await call('PATCH', path, body, 'include')) || {}

export class EPClient implements RestClient {
  get = epGet
  post = epPost
  patch = epPatch
}

/** Creates the account of an applicant, who is then logged in. Rejects if it isn't known whether there is one. */
export const epLogin = async (body: ApplicantAccountRequest): Promise<any> => {
  const { dispatch, getState } = currentStore()
  const tokenBefore = selectAuthToken(getState())
  const email = body.user.primary_email
  await clearCookiesOfOthers(email)
  let token = null as string | null
  const answer = await send(
    selectEnrollmentURL(getState()) + USERS_ENDPOINT,
    { method: 'POST', headers: headersFor(body), body: JSON.stringify(body) },
    headers => {
      token = headers.get('x-zelto-token')
    },
  ).catch(failure => {
    // With the token there is an account, even if the rest of the answer got lost.
    if (!token) throw failure
  })
  if (!token) throw new Error('The answer to the new account holds no token')
  // In the meantime somebody may have gone back to Login.
  if (selectAuthToken(getState()) !== tokenBefore) throw new Error('Somebody else has logged in')
  await dispatch(switchToPerson({ email }))
  dispatch(setAccountType('applicant'))
  // Until the portal has told more, at least the language is known.
  dispatch(setEnrollmentUser({ communication: [{ preferred: true, languageCode: body.language }] }))
  dispatch(authSuccess(token))
  return answer
}
