/** How long a try waits for its answer to begin, and then for the rest of it. */
export const FETCH_TIMEOUT_MS = 10_000

/** What the server says in a body of JSON. */
const serverText = (body: unknown): unknown => {
  if (typeof body === 'string') return body || undefined
  const { message, error } = (body ?? {}) as { message?: unknown; error?: unknown }
  return message || error || undefined
}

/** Why a try failed: no readable answer came, or one that refuses. It reads like an `ApiErrorRecord`. */
export class RequestFailure extends Error {
  constructor(
    readonly details: {
      isTimeout?: boolean
      isConnectionLost?: boolean
      /** What the platform threw. */
      thrown?: unknown
      status?: number
      /** The body of an answer in JSON. */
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

const isJson = ({ status, headers }: Response) =>
  status !== 204 && /application\/(graphql-response\+)?json/.test(headers.get('content-type') ?? '')

const fetchText = async (url: string, init: RequestInit, timeoutMs: number) => {
  const controller = new AbortController()
  const abort = () => controller.abort()
  init.signal?.addEventListener('abort', abort)
  // Phones may leave the body of an aborted call open.
  const aborted = new Promise<never>((_resolve, reject) =>
    controller.signal.addEventListener('abort', () => reject(new Error('Aborted'))),
  )
  const inTime = <Value>(step: Promise<Value>) => {
    const timer = setTimeout(abort, timeoutMs)
    return Promise.race([step, aborted]).finally(() => clearTimeout(timer))
  }
  try {
    const response = await inTime(fetch(url, { ...init, signal: controller.signal }))
    return { response, text: isJson(response) ? await inTime(response.text()) : undefined }
  } catch (thrown) {
    const isTimeout = controller.signal.aborted
    throw new RequestFailure({ thrown, isTimeout, isConnectionLost: !isTimeout })
  }
}

const decode = (text?: string): unknown => {
  try {
    return text === undefined ? undefined : JSON.parse(text)
  } catch (thrown) {
    throw new RequestFailure({ thrown })
  }
}

/** One try. Gives the JSON of the answer as text, or nothing for an answer without any. */
export const requestText = async (url: string, init: RequestInit, timeoutMs: number) => {
  const { response, text } = await fetchText(url, init, timeoutMs)
  if (!response.ok) throw new RequestFailure({ status: response.status, body: decode(text) })
  return text
}

/** The same, decoded. */
export const request = async (url: string, init: RequestInit, timeoutMs = FETCH_TIMEOUT_MS) =>
  decode(await requestText(url, init, timeoutMs))
