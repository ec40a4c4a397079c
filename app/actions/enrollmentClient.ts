import { type RestClient } from '@zelto/components/context/clients'
import { formatBody, formatResponse } from '@zelto/utils/keyCase'
import { errorStatus } from '../api/apiError'
import { headersFor } from '../api/headers'
import { sendWithToken } from '../api/sendWithToken'
import { FULL_LOGGED_OUT_ROOT } from '../navigation/layouts'
import { setRootWithPropsAndUpdateNavigationService } from '../navigation/setRoot'
import { currentStore } from '../store/currentStore'
import { selectAuthToken } from '../store/slices/auth'
import { selectEnrollmentURL } from '../store/slices/config'
import { checkAndUpdatePrefix as addApiPrefix, sendToPortal } from './portalRequest'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler } from './statusHandlers'

// The client for the enrollment portal, the back end for applicants. Its functions act for the person who is logged in. They
// reject with a `NetworkError` if the portal refuses a request. After a 401 they also end the session and show Login.
//
// All of them take keys in camel case and send them in snake case. Only `epGet` converts the keys of the response back.

/** Shows Login first, and logs out after that. The other way round, the open screens would lose the data that they show. */
const logoutOnUnauthorized = async () => {
  const { dispatch, getState } = currentStore()
  const isSameSession = sessionCheck(getState)
  await setRootWithPropsAndUpdateNavigationService(FULL_LOGGED_OUT_ROOT)
  if (isSameSession()) await dispatch(loginErrorHandler(401))
}

interface PortalRequest {
  method: string
  path: string
  body?: unknown
  credentials?: 'include'
}

const call = async ({ method, path, body, credentials }: PortalRequest) => {
  const state = currentStore().getState()
  const url = selectEnrollmentURL(state) + addApiPrefix(path)
  const sessionToken = selectAuthToken(state)
  const json = body ? formatBody(body) : undefined
  try {
    return await sendWithToken(sessionToken, token =>
      sendToPortal(url, { method, credentials, body: json, headers: headersFor(json, token) }),
    )
  } catch (failure) {
    // A 401 always means that the current session has ended. If somebody else has logged in since the request, `sendWithToken`
    // rejects with another error. People who are signing up have no session yet: they stay where they are, with what they have
    // typed.
    if (sessionToken && errorStatus(failure) === 401) void logoutOnUnauthorized()
    throw failure
  }
}

export const epGet = async <Answer = any>(path: string) =>
  formatResponse<Answer>(await call({ method: 'GET', path }))

export const epPost = (path: string, body?: unknown): Promise<any> => call({ method: 'POST', path, body })

/**
 * The only one of these requests that includes cookies. An empty response becomes {}, because the enrollment forms would take
 * undefined for the end of the session.
 */
export const epPatch = async (path: string, body?: unknown): Promise<any> =>
  (await call({ method: 'PATCH', path, body, credentials: 'include' })) || {}

/** The same functions for components of the library, which get their clients through a React context. */
export class EPClient implements RestClient {
  get = epGet
  post = epPost
  patch = epPatch
}
