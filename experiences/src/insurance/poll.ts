import { noop } from '@zelto/utils/noop'
import { wait } from '@zelto/utils/wait'

interface Options<Response> extends PollTimes {
  /** Sends one request. It may reject or resolve with undefined as long as the insurer hasn't responded. */
  ask: () => Promise<Response | undefined>
  /** Called for each response, even for one that arrives after `onTimeout`. */
  onResponse: (response: Response) => void
  /** Called once, when the time is up. No further request is sent then. */
  onTimeout: () => void
}

export interface PollTimes {
  /** The time before the first request. */
  delayMs?: number
  /** The time from one request to the next. */
  intervalMs: number
  /** The time until `onTimeout`, including the delay. */
  timeoutMs: number
}

/** A request that takes longer may be lost, so the next one is sent without waiting for it. */
const LONGEST_REQUEST_MS = 10_000

/**
 * Asks for an insurer's response at regular intervals until the time is up. A response doesn't end the polling, since a
 * better one may follow. The returned function ends it: after that, no callback is called any more.
 */
export const poll = <Response>({
  ask,
  onResponse,
  onTimeout,
  delayMs = 0,
  intervalMs,
  timeoutMs,
}: Options<Response>) => {
  let isStopped = false
  let isRequestPending = false
  let requestCount = 0
  let newestAnsweredRequest = 0

  const sendRequest = async () => {
    const request = ++requestCount
    const response = await ask().catch(noop)
    // A slow response can arrive after that to a later request. The later one is newer, and counts.
    const isOutdated = request < newestAnsweredRequest
    if (isStopped || isOutdated || response === undefined) return
    newestAnsweredRequest = request
    onResponse(response)
  }

  const sendUnlessPending = async () => {
    if (isRequestPending) return
    isRequestPending = true
    try {
      await Promise.race([sendRequest(), wait(LONGEST_REQUEST_MS)])
    } finally {
      isRequestPending = false
    }
  }

  const run = async () => {
    await wait(delayMs)
    // The remaining time is counted in intervals, not read from the clock. Timers stand still while a phone has the app in
    // the background, and the person still gets the rest of the time after that.
    let remainingMs = timeoutMs - delayMs
    // The last request may go out just when the time is up. Its response still counts.
    while (!isStopped && remainingMs >= 0) {
      void sendUnlessPending()
      await wait(Math.min(intervalMs, remainingMs))
      remainingMs -= intervalMs
    }
    if (!isStopped) onTimeout()
  }

  void run()
  return () => {
    isStopped = true
  }
}
