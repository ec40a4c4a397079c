import { headersFor } from './headers'
import { sendFetch } from './sendFetch'
import { sendWithToken } from './sendWithToken'

type Token = string | null

interface Call {
  method: string
  body?: BodyInit
  /** Asks the caches on the way, too, for a fresh answer. */
  isUncached?: boolean
}

const send = (baseUrl: string, path: string, token: Token | undefined, { method, body, isUncached }: Call) =>
  sendWithToken(token, currentToken =>
    sendFetch(
      baseUrl + path,
      { method, credentials: 'include', headers: headersFor(body, currentToken, isUncached), body },
      baseUrl,
    ),
  )

/** Makes the function for a method whose requests have a JSON body. */
const withBody =
  (method: string) =>
  (baseUrl: string, path: string, body?: object, token?: Token): Promise<any> =>
    send(baseUrl, path, token, { method, body: body && JSON.stringify(body) })

/*
 * The requests of the patient API. `token` is the access token of the current session. `sendWithToken` replaces it if it has
 * expired; calls from outside a session, such as a login, have none. Each function returns the decoded answer, or rejects with
 * an `ApiErrorRecord`.
 */

export const get = (baseUrl: string, path: string, token?: Token, isUncached = false): Promise<any> =>
  send(baseUrl, path, token, { method: 'GET', isUncached })
export const post = withBody('POST')
export const put = withBody('PUT')
export const patch = withBody('PATCH')
export const del = withBody('DELETE')
export const postFormData = (baseUrl: string, path: string, form?: FormData, token?: Token): Promise<any> =>
  send(baseUrl, path, token, { method: 'POST', body: form })
