/** A request fails if nothing arrives for this long. */
const MAX_SILENCE_MS = 20_000
/** How fast a slow connection sends. */
const SLOW_BYTES_PER_MS = 100

const sizeOf = (body: unknown): number => {
  if (typeof body === 'string') return body.length
  if (body instanceof Blob) return body.size
  if (body instanceof FormData) return [...body.values()].reduce((size, value) => size + sizeOf(value), 0)
  return 0
}

/**
 * How many milliseconds to wait until the response to a request begins. That includes the time for sending the body: for a
 * file of 25 MB, a slow connection needs four minutes.
 */
export const responseTimeout = (body?: unknown) => MAX_SILENCE_MS + sizeOf(body) / SLOW_BYTES_PER_MS

/**
 * `fetch` for code that runs in a browser. The request fails if the response doesn't begin in time, or stops arriving. A large
 * file that keeps arriving may take as long as it needs.
 *
 * Call `json()`, `text()` or `blob()` on the response right away: a browser receives a body only while it is read, so a body that
 * waits to be read counts as one that has stopped arriving.
 */
export const fetchWithTimeout: typeof fetch = async (input, init) => {
  const controller = new AbortController()
  const abortForCaller = () => controller.abort(init?.signal?.reason)
  if (init?.signal?.aborted) abortForCaller()
  init?.signal?.addEventListener('abort', abortForCaller)

  const failForTimeout = () => controller.abort(new Error('No answer in time'))
  let timer = setTimeout(failForTimeout, responseTimeout(init?.body))
  const restartTimer = () => {
    clearTimeout(timer)
    timer = setTimeout(failForTimeout, MAX_SILENCE_MS)
  }

  const stopWatching = () => {
    clearTimeout(timer)
    init?.signal?.removeEventListener('abort', abortForCaller)
  }

  try {
    // Browsers would keep responses in files, which the next person at the same computer could read.
    const response = await fetch(input, { ...init, cache: 'no-store', signal: controller.signal })
    restartTimer()
    const watchedBody = response.body?.pipeThrough(
      new TransformStream<Uint8Array, Uint8Array>({
        transform: (chunk, stream) => {
          restartTimer()
          stream.enqueue(chunk)
        },
        flush: stopWatching,
      }),
    )
    // `new Response` copies the status and the headers, but not these two.
    return Object.defineProperties(new Response(watchedBody, response), {
      redirected: { value: response.redirected },
      url: { value: response.url },
    })
  } catch (error) {
    stopWatching()
    throw error
  }
}
