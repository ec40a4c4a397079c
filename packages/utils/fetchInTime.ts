/** How long nothing may come. */
const SILENCE_MS = 20_000
/** What a slow line manages. */
const BYTES_PER_MS = 100

const sizeOf = (body: unknown): number => {
  if (typeof body === 'string') return body.length
  if (body instanceof Blob) return body.size
  if (!(body instanceof FormData)) return 0
  return [...body.values()].reduce((size, value) => size + sizeOf(value), 0)
}

/** How long to wait until an answer begins. It can't before all has been sent, and a file may have 25 MB. */
export const answerTimeout = (body?: unknown) => SILENCE_MS + sizeOf(body) / BYTES_PER_MS

/** `fetch` for web pages. It gives up on an answer that doesn't begin, or stands still, but a large one may take its time. */
export const fetchInTime: typeof fetch = async (input, init) => {
  const controller = new AbortController()
  const giveUp = () => controller.abort(new Error('No answer in time'))
  let timer = setTimeout(giveUp, answerTimeout(init?.body))
  const goOn = () => {
    clearTimeout(timer)
    timer = setTimeout(giveUp, SILENCE_MS)
  }
  const end = () => clearTimeout(timer)
  init?.signal?.addEventListener('abort', () => controller.abort())
  try {
    const answer = await fetch(input, { ...init, signal: controller.signal })
    goOn()
    const watched = answer.body?.pipeThrough(
      new TransformStream<Uint8Array, Uint8Array>({
        transform: (piece, stream) => {
          goOn()
          stream.enqueue(piece)
        },
        flush: end,
      }),
    )
    // A new answer says of itself that it came directly.
    return Object.defineProperty(new Response(watched, answer), 'redirected', { value: answer.redirected })
  } catch (failure) {
    end()
    throw failure
  }
}
