import { platformName } from '@zelto/platform/name'

/** How long a request waits for the headers of the answer, and then again for its body. */
export const FETCH_TIMEOUT_MS = 10_000

/** The server's message in a decoded body. */
const serverText = (body: unknown): unknown => {
  if (typeof body === 'string') return body || undefined
  const { message, error } = (body ?? {}) as { message?: unknown; error?: unknown }
  return message || error || undefined
}

/** There was no readable answer, or one with an error status. Has the fields of an `ApiErrorRecord`. */
export class RequestFailure extends Error {
  constructor(
    readonly details: {
      isTimeout?: boolean
      isConnectionLost?: boolean
      /** What the platform threw. */
      thrown?: unknown
      status?: number
      /** The decoded body of the answer. */
      body?: unknown
    },
  ) {
    super('The request failed')
  }
  get status() {
    return this.details.status
  }
  get error() {
    return serverText(this.details.body)
  }
}

const isJson = ({ headers }: Response) =>
  /application\/(graphql-response\+)?json/.test(headers.get('content-type') ?? '')

/** The back end never answers with a page: it comes from a hotel's network, a proxy, or a site under maintenance. */
const isWebPage = (text: string) => text.trimStart().startsWith('<')

/** If the line is lost after the headers, Android gives an empty text and no error. */
const hasLostText = (response: Response, text: string) =>
  !text &&
  response.ok &&
  isJson(response) &&
  // These have none.
  response.status !== 204 &&
  response.headers.get('content-length') !== '0'

/**
 * Android keeps answers in a file, where they could be read after the logout, and shows old ones again. For iPhones
 * `app/plugins/withoutKeptAnswers.js` does the same. A browser would ask other hosts first whether it may send this header.
 */
const unkept = platformName === 'web' ? undefined : { 'Cache-Control': 'no-store' }

type OnHeaders = (headers: Headers) => void

const fetchText = async (url: string, init: RequestInit, timeoutMs: number, onHeaders?: OnHeaders) => {
  const controller = new AbortController()
  const abort = () => controller.abort()
  init.signal?.addEventListener('abort', abort)
  // On phones an abort doesn't always end the reading of the body, so this promise ends the wait.
  const aborted = new Promise<never>((_resolve, reject) =>
    controller.signal.addEventListener('abort', () => reject(new Error('Aborted'))),
  )
  const withTimeout = <Value>(step: Promise<Value>) => {
    const timer = setTimeout(abort, timeoutMs)
    return Promise.race([step, aborted]).finally(() => clearTimeout(timer))
  }
  try {
    const headers = { ...unkept, ...(init.headers as Record<string, string>) }
    const response = await withTimeout(fetch(url, { ...init, headers, signal: controller.signal }))
    onHeaders?.(response.headers)
    const text = await withTimeout(response.text())
    if (hasLostText(response, text)) throw new Error('The text of the answer was lost')
    if (!isWebPage(text)) return { response, text: isJson(response) ? text : undefined }
    if (response.ok) throw new Error('A web page came in place of the answer')
    return { response }
  } catch (thrown) {
    const isTimeout = controller.signal.aborted
    throw new RequestFailure({ thrown, isTimeout, isConnectionLost: !isTimeout })
  }
}

const decode = (text?: string): unknown => {
  try {
    return text ? JSON.parse(text) : undefined
  } catch (thrown) {
    throw new RequestFailure({ thrown })
  }
}

/** Sends a request once. Gives the JSON of the answer as text, or undefined for an answer without JSON. */
export const requestText = async (
  url: string,
  init: RequestInit,
  timeoutMs: number,
  onHeaders?: OnHeaders,
) => {
  const { response, text } = await fetchText(url, init, timeoutMs, onHeaders)
  if (!response.ok) throw new RequestFailure({ status: response.status, body: decode(text) })
  return text
}

/** Sends a request once. Gives the decoded JSON of the answer. `onHeaders` also gets those of a refusal. */
export const request = async (
  url: string,
  init: RequestInit,
  timeoutMs = FETCH_TIMEOUT_MS,
  onHeaders?: OnHeaders,
) => decode(await requestText(url, init, timeoutMs, onHeaders))
