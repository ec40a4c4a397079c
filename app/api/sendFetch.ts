import { captureException } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { network } from '@zelto/platform/network'
import { type ApiErrorRecord, errorMessage } from './apiError'
import { LOGIN_API_ENDPOINT } from './endpoints'
import { request, RequestFailure } from './request'
import { sendLogin } from './sendLogin'

/** Without a connection every request fails, so only one in three of these failures is reported. */
const LOST_CONNECTIONS_PER_REPORT = 3
let lostConnections = 0

const shouldReport = ({ details }: RequestFailure) =>
  !details.isConnectionLost || ++lostConnections % LOST_CONNECTIONS_PER_REPORT === 0

/** Of the path, `v2` is the only part with a digit that isn't an id. */
const withoutIds = (address: string) =>
  address.replace(/^\w+:\/\/[^/]*/, '').replace(/\/(?!v\d\/)[^/]*\d[^/]*/g, '/…')

export const reportFailure = async (
  failure: RequestFailure,
  url: string,
  method: string | undefined,
  retryLoginAttempts = 0,
) => {
  if (!shouldReport(failure)) return
  const { thrown, status, isTimeout, isConnectionLost } = failure.details
  // Any other error may quote the answer, and with it a patient's data.
  const lineError = (isTimeout || isConnectionLost) && thrown
  const error = lineError || new Error('Error in sendFetch')
  const netInfo = await network.getState().catch(() => undefined)
  const address = withoutSecrets(url)
  captureException(error, {
    level: 'warning',
    // Otherwise all that is refused would be one problem, as a lost connection is.
    fingerprint: lineError ? undefined : [String(method), withoutIds(address), String(status)],
    tags: { url: address },
    extra: {
      error: errorMessage(error),
      status,
      url: address,
      method,
      retryLoginAttempts,
      netInfo,
    },
  })
}

/** Sends a request. Gives the decoded answer, or throws an `ApiErrorRecord`; each failure is reported. */
export const sendFetch = async (url: string, init: RequestInit, baseUrl: string): Promise<unknown> => {
  let retries = 0
  try {
    return url.includes(LOGIN_API_ENDPOINT)
      ? await sendLogin(url, init, baseUrl, retry => {
          retries = retry
        })
      : await request(url, init)
  } catch (thrown) {
    const failure = thrown instanceof RequestFailure ? thrown : new RequestFailure({ thrown })
    void reportFailure(failure, url, init.method, retries)
    const { error, status } = failure
    throw { error, status } satisfies ApiErrorRecord
  }
}
