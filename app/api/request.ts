/** How long a try waits for its answer to begin. */
const FETCH_TIMEOUT_MS = 10_000

/** Why a try failed: the platform's error, or an answer that refuses. */
export class RequestFailure extends Error {
  constructor(
    readonly details: {
      isTimeout?: boolean
      /** What the platform threw. */
      thrown?: unknown
      status?: number
      /** The body of an answer in JSON. */
      body?: unknown
    },
  ) {
    super('The request failed')
  }
}

const readBody = async (response: Response): Promise<unknown> => {
  const isJson = response.headers.get('content-type')?.includes('application/json')
  return response.status === 204 || !isJson ? undefined : response.json()
}

/** One try. Gives the decoded JSON, or nothing for an answer without any. */
export const request = async (
  url: string,
  init: RequestInit,
  timeoutMs = FETCH_TIMEOUT_MS,
): Promise<unknown> => {
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeoutMs)
  let response: Response
  let body: unknown
  try {
    response = await fetch(url, { ...init, signal: controller.signal })
    clearTimeout(timer)
    body = await readBody(response)
  } catch (thrown) {
    clearTimeout(timer)
    throw new RequestFailure({ thrown, isTimeout: controller.signal.aborted })
  }
  if (!response.ok) throw new RequestFailure({ status: response.status, body })
  return body
}
