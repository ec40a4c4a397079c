import { platformName } from '@zelto/platform/name'
import { RequestFailure } from './RequestFailure'

/** How long a request waits for the headers of the response, and then again for its body. */
export const FETCH_TIMEOUT_MS = 10_000

interface Options {
  /** How long to wait for the headers of the response, and then again for its body. So a request may take twice as long. */
  timeoutMs?: number
  /** Called with the headers of each response, also of one with an error status. */
  onHeaders?: (headers: Headers) => void
}

const isJson = ({ headers }: Response) =>
  /application\/(graphql-response\+)?json/.test(headers.get('content-type') ?? '')

/**
 * The back end sends no HTML, except for a few addresses outside of its API. Elsewhere, such a response comes from a hotel's network, a
 * proxy, or a site under maintenance.
 */
const isWebPage = (text: string) => text.trimStart().startsWith('<')

/** Android returns an empty text, and no error, if the connection is lost between the headers and the body. */
const isBodyLost = (response: Response, text: string) => {
  const isEmptyOnPurpose = response.status === 204 || response.headers.get('content-length') === '0'
  return !text && response.ok && isJson(response) && !isEmptyOnPurpose
}

/**
 * Android and browsers would cache responses in files. They could be read there after a logout, and would be shown again when
 * outdated. Android goes by a header. Browsers would send a CORS preflight because of it, so they get an option in its place. For
 * iPhones `app/plugins/withoutKeptAnswers.js` turns the cache off.
 */
const isBrowser = platformName === 'web'
const noStoreHeader = isBrowser ? undefined : { 'Cache-Control': 'no-store' }
const noStoreOption: RequestInit | undefined = isBrowser ? { cache: 'no-store' } : undefined

/** Returns the response and its text. The text is undefined unless it is JSON. */
const fetchText = async (
  url: string,
  init: RequestInit,
  { timeoutMs = FETCH_TIMEOUT_MS, onHeaders }: Options,
) => {
  const controller = new AbortController()
  const abort = () => controller.abort()
  init.signal?.addEventListener('abort', abort)
  // On phones an abort doesn't always end `response.text()`, so the race below does.
  const aborted = new Promise<never>((_resolve, reject) =>
    controller.signal.addEventListener('abort', () => reject(new Error('Aborted'))),
  )
  const withTimeout = <Value>(step: Promise<Value>) => {
    const timer = setTimeout(abort, timeoutMs)
    return Promise.race([step, aborted]).finally(() => clearTimeout(timer))
  }

  let isWebPageInstead = false
  try {
    const headers = { ...noStoreHeader, ...(init.headers as Record<string, string>) }
    const response = await withTimeout(
      fetch(url, { ...init, ...noStoreOption, headers, signal: controller.signal }),
    )
    onHeaders?.(response.headers)

    const text = await withTimeout(response.text())
    if (isBodyLost(response, text)) throw new Error('The text of the answer was lost')
    isWebPageInstead = isWebPage(text) && response.ok
    if (isWebPageInstead) throw new Error('A web page came in place of the answer')
    return { response, text: isJson(response) && !isWebPage(text) ? text : undefined }
  } catch (thrown) {
    throw new RequestFailure({
      thrown,
      networkProblem: controller.signal.aborted ? 'aborted' : 'connectionLost',
      isWebPage: isWebPageInstead || undefined,
    })
  }
}

/** `errorStatus` is the status of a response that says that the request has failed. Broken JSON must not hide it. */
const decode = (text: string | undefined, errorStatus?: number): unknown => {
  try {
    return text ? JSON.parse(text) : undefined
  } catch (thrown) {
    throw new RequestFailure({ thrown, status: errorStatus })
  }
}

/**
 * Sends a request once. Returns the JSON of the response as text, or undefined if there is none. Throws a
 * `RequestFailure` if there is no readable response, or one with an error status.
 */
export const requestText = async (url: string, init: RequestInit, options: Options = {}) => {
  const { response, text } = await fetchText(url, init, options)
  const { ok, status } = response
  if (!ok) throw new RequestFailure({ status, body: decode(text, status) })
  return text
}

/** Like `requestText`, but decodes the JSON. */
export const request = async (url: string, init: RequestInit, options?: Options) =>
  decode(await requestText(url, init, options))
