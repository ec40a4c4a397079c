import { captureException } from '@zelto/platform/crashReporter'
import { withoutSecrets } from '@zelto/platform/links'
import { network } from '@zelto/platform/network'
import { type ApiErrorRecord } from './apiError'
import { LOGIN_API_ENDPOINT } from './endpoints'
import { request, RequestFailure } from './request'
import { sendLogin } from './sendLogin'

/** Without a connection every call fails: of these failures one in three is reported. */
const UNREPORTED = 2
let unreported = 0

const isWorthReport = (thrown: unknown) => {
  // What fetch throws when it can't connect.
  if (!(thrown instanceof TypeError)) return true
  unreported = unreported === UNREPORTED ? 0 : unreported + 1
  return unreported === 0
}

/** What the server says in a body of JSON. */
const serverText = (body: unknown): unknown => {
  if (typeof body === 'string') return body || undefined
  const { message, error } = (body ?? {}) as { message?: unknown; error?: unknown }
  return message || error || undefined
}

const report = async (
  failure: unknown,
  url: string,
  method: string | undefined,
  retryLoginAttempts: number,
) => {
  const { thrown, status, body } = failure instanceof RequestFailure ? failure.details : { thrown: failure }
  const text = serverText(body)
  const error =
    thrown ?? new Error(body === undefined ? 'Error in sendFetch' : typeof text === 'string' ? text : '')
  if (!isWorthReport(thrown)) return
  const netInfo = await network.getState().catch(() => undefined)
  const address = withoutSecrets(url)
  captureException(error, {
    level: 'warning',
    tags: { url: address },
    extra: {
      error: error instanceof Error ? error.message : String(error),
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
  } catch (failure) {
    void report(failure, url, init.method, retries)
    const { status, body }: { status?: number; body?: unknown } =
      failure instanceof RequestFailure ? failure.details : {}
    throw { error: serverText(body), status } satisfies ApiErrorRecord
  }
}
