import { headersFor } from './headers'
import { sendFetch } from './sendFetch'
import { sendWithToken } from './sendWithToken'

type Token = string | null

interface Call {
  method: string
  body?: BodyInit
  isUncached?: boolean
}

const send = (
  baseUrl: string,
  path: string,
  givenToken: Token | undefined,
  { method, body, isUncached }: Call,
) =>
  sendWithToken(givenToken, token =>
    sendFetch(
      baseUrl + path,
      { method, credentials: 'include', headers: headersFor(body, token, isUncached), body },
      baseUrl,
    ),
  )

const withBody =
  (method: string) =>
  (baseUrl: string, path: string, body?: object, token?: Token): Promise<any> =>
    send(baseUrl, path, token, { method, body: body && JSON.stringify(body) })

/*
 * The patient API. Each function takes the website's address, a path under it, and the token of the current session; it
 * gives the decoded answer or throws an `ApiErrorRecord`.
 */

export const get = (baseUrl: string, path: string, token?: Token, isUncached = false): Promise<any> =>
  send(baseUrl, path, token, { method: 'GET', isUncached })
export const post = withBody('POST')
export const put = withBody('PUT')
export const patch = withBody('PATCH')
export const del = withBody('DELETE')
export const postFormData = (baseUrl: string, path: string, form?: FormData, token?: Token): Promise<any> =>
  send(baseUrl, path, token, { method: 'POST', body: form })
