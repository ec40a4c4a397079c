import { platformName } from '@zelto/platform/name'
import { RequestFailure } from './RequestFailure'

/** How long a request waits for the headers of the answer, and then again for its body. */
export const FETCH_TIMEOUT_MS = 10_000

interface Options {
  /** Used twice: for the headers of the answer, and then for its body. */
  timeoutMs?: number
  /** Called with the headers of each answer, also of one with an error status. */
  onHeaders?: (headers: Headers) => void
}

const isJson = ({ headers }: Response) =>
  /application\/(graphql-response\+)?json/.test(headers.get('content-type') ?? '')

/** The back end never answers with HTML. Such an answer comes from a hotel's network, a proxy, or a site under maintenance. */
const isWebPage = (text: string) => text.trimStart().startsWith('<')

/** Android gives an empty text, and no error, if the connection is lost between the headers and the body. */
const isBodyLost = (response: Response, text: string) => {
  const isEmptyOnPurpose = response.status === 204 || response.headers.get('content-length') === '0'
  return !text && response.ok && isJson(response) && !isEmptyOnPurpose
}

/**
 * Without this header Android caches answers in a file. They could be read there after a logout, and would be shown again when
 * outdated. For iPhones `app/plugins/withoutKeptAnswers.js` turns the cache off. Browsers would send a CORS preflight because
 * of the header, so they don't get it.
 */
const noStoreHeader = platformName === 'web' ? undefined : { 'Cache-Control': 'no-store' }

/** Gives the answer and its text. The text is undefined unless it is JSON. */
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

  try {
    const headers = { ...noStoreHeader, ...(init.headers as Record<string, string>) }
    const response = await withTimeout(fetch(url, { ...init, headers, signal: controller.signal }))
    onHeaders?.(response.headers)

    const text = await withTimeout(response.text())
    if (isBodyLost(response, text)) throw new Error('The text of the answer was lost')
    if (isWebPage(text) && response.ok) throw new Error('A web page came in place of the answer')
    return { response, text: isJson(response) && !isWebPage(text) ? text : undefined }
  } catch (thrown) {
    throw new RequestFailure({
      thrown,
      networkProblem: controller.signal.aborted ? 'aborted' : 'connectionLost',
    })
  }
}

const decode = (text: string | undefined): unknown => {
  try {
    return text ? JSON.parse(text) : undefined
  } catch (thrown) {
    throw new RequestFailure({ thrown })
  }
}

/**
 * Sends a request once. Gives the JSON of the answer as text, or undefined for an answer without JSON. Throws a
 * `RequestFailure` if there is no readable answer, or one with an error status.
 */
export const requestText = async (url: string, init: RequestInit, options: Options = {}) => {
  const { response, text } = await fetchText(url, init, options)
  if (!response.ok) throw new RequestFailure({ status: response.status, body: decode(text) })
  return text
}

/** Like `requestText`, but decodes the JSON. */
export const request = async (url: string, init: RequestInit, options?: Options) =>
  decode(await requestText(url, init, options))
