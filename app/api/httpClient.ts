import { errorStatus } from './apiError'
import { LOGOUT_API_ENDPOINT } from './endpoints'
import { headers } from './headers'
import { sendFetch } from './sendFetch'
import { handleTokenExpiration, successorOf } from './tokenRefresh'

type Token = string | null

interface Call {
  method: string
  body?: BodyInit
  isUncached?: boolean
}

const send = async (
  baseUrl: string,
  path: string,
  givenToken: Token | undefined,
  { method, body, isUncached }: Call,
) => {
  const sendWith = (token: Token | undefined) => {
    const all = headers(token, undefined, isUncached)
    // Of a form the platform names the type itself, with the boundary that it puts between the parts.
    const { 'Content-Type': _, ...ofForm } = all
    return sendFetch(
      baseUrl + path,
      { method, credentials: 'include', headers: body instanceof FormData ? ofForm : all, body },
      baseUrl,
    )
  }
  const token = (await handleTokenExpiration()) ?? givenToken
  try {
    return await sendWith(token)
  } catch (failure) {
    // It may have gone out with the old token while a refresh was under way.
    const newer =
      errorStatus(failure) === 401 && path !== LOGOUT_API_ENDPOINT ? await successorOf(token) : undefined
    if (!newer) throw failure
    return sendWith(newer)
  }
}

const withBody =
  (method: string) =>
  (baseUrl: string, path: string, body?: object, token?: Token): Promise<any> =>
    send(baseUrl, path, token, { method, body: body && JSON.stringify(body) })

/*
 * The patient API. Each verb takes the website's address, a path under it, and the token of the session on hand; it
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
