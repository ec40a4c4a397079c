/*
 * Checks on a fake clock that `fetchWithTimeout` limits the silence between pieces, not the total
 * time, and that it passes on a caller's abort. The mocked `fetch` receives the signal of the
 * wrapper's own controller and fails its body when that aborts. Each test sets its answer after
 * `beforeEach` has put a fresh mock in place.
 */
import * as streams from 'node:stream/web'
import { fetchWithTimeout } from './fetchWithTimeout'

const PIECES = 5

/** Makes `fetch` respond with a body that arrives in pieces, at these intervals. */
const answerEvery = (ms: number) => {
  jest.mocked(fetch).mockImplementation(async (_input, init) => {
    let count = 0
    const body = new ReadableStream({
      // The real `fetch` breaks off a body when its signal aborts. The mock has to do so itself,
      // or `text()` would go on waiting.
      start: stream => init!.signal!.addEventListener('abort', () => stream.error(init!.signal!.reason)),
      pull: async stream => {
        await new Promise(resolve => setTimeout(resolve, ms))
        if (init!.signal!.aborted) return
        stream.enqueue(new TextEncoder().encode('.'))
        if (++count === PIECES) stream.close()
      },
    })
    return new Response(body)
  })
}

beforeEach(() => {
  jest.useFakeTimers()
  // The streams of the phones' platform don't fit this engine's answers.
  Object.assign(globalThis, { fetch: jest.fn(), ...streams })
})

test('a slow response arrives, and one that stops arriving fails', async () => {
  const read = async () => (await fetchWithTimeout('/file')).text()
  answerEvery(15_000)
  const slow = read()
  // Five pieces take 75 seconds, far more than the limit of 20, but each comes after 15 and
  // restarts the timer.
  await jest.advanceTimersByTimeAsync(PIECES * 15_000)
  expect(await slow).toBe('.....')
  expect(fetch).toHaveBeenCalledWith('/file', expect.objectContaining({ cache: 'no-store' }))

  answerEvery(60_000)
  // The `catch` is attached before the clock moves, so the rejection at 20 seconds doesn't count
  // as unhandled.
  const stalled = read().catch(String)
  await jest.advanceTimersByTimeAsync(21_000)
  expect(await stalled).toContain('No answer in time')
})

test('a request that the caller has aborted before it began fails at once', async () => {
  jest.mocked(fetch).mockImplementation(async (_input, init) => {
    if (init!.signal!.aborted) throw init!.signal!.reason
    return new Response('.')
  })
  const controller = new AbortController()
  // A signal that is already aborted fires no `abort` event, so this passes only because the
  // wrapper also checks `aborted`.
  controller.abort(new Error('Aborted by the caller'))
  await expect(fetchWithTimeout('/file', { signal: controller.signal })).rejects.toThrow('by the caller')
})
