import { type ApiErrorRecord } from './apiError'
import { LOGIN_API_ENDPOINT } from './endpoints'
import { reportFailure } from './reportFailure'
import { request } from './request'
import { RequestFailure } from './RequestFailure'
import { sendLogin } from './sendLogin'

/**
 * Sends a request to the patient API, and returns the decoded answer. A failure is reported to the crash reporter and thrown as
 * an `ApiErrorRecord`. Logins are repeated after a timeout, and then test whether `baseUrl`, the website's address, can be
 * reached. `options` has no effect on them.
 */
export const sendFetch = async (
  url: string,
  init: RequestInit,
  baseUrl: string,
  options?: { timeoutMs: number },
): Promise<unknown> => {
  let loginRetries = 0
  try {
    if (!url.includes(LOGIN_API_ENDPOINT)) return await request(url, init, options)
    return await sendLogin(url, init, baseUrl, retries => {
      loginRetries = retries
    })
  } catch (thrown) {
    const failure = thrown instanceof RequestFailure ? thrown : new RequestFailure({ thrown })
    void reportFailure(failure, { url, method: init.method, loginRetries })
    const { error, status, isWebPage } = failure
    throw { error, status, isWebPage } satisfies ApiErrorRecord
  }
}
