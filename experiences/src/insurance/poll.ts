import { noop } from '@zelto/utils/noop'
import { wait } from '@zelto/utils/wait'

interface Options<Response> {
  /** Asks once. Fails, or gives nothing, as long as there is no response. */
  ask: () => Promise<Response | undefined>
  /** Also called for a response that comes when the time is up. */
  onResponse: (response: Response) => void
  /** Called when the time is up. */
  onTimeout: () => void
  /** How long to wait before the first question. */
  delayMs?: number
  /** From one question to the next. */
  intervalMs: number
  timeoutMs: number
}

/** A question that takes longer may be lost, so the next one goes. */
const LONGEST_QUESTION_MS = 10_000

/**
 * Asks for an insurer's response again and again, one question at a time, until the time is up. After a response it goes on,
 * since a better one may follow. Gives a function that ends it: then no response counts any more, nor the end of the time.
 */
export const poll = <Response>({
  ask,
  onResponse,
  onTimeout,
  delayMs = 0,
  intervalMs,
  timeoutMs,
}: Options<Response>) => {
  let hasEnded = false
  let isAsking = false
  let questions = 0
  let newestAnswered = 0

  const askOnce = async () => {
    const question = ++questions
    const response = await ask().catch(noop)
    // A later question may have been answered first.
    const isOutdated = question < newestAnswered
    if (hasEnded || isOutdated || response === undefined) return
    newestAnswered = question
    onResponse(response)
  }

  const askInTurn = async () => {
    if (isAsking) return
    isAsking = true
    await Promise.race([askOnce(), wait(LONGEST_QUESTION_MS)])
    isAsking = false
  }

  const run = async () => {
    await wait(delayMs)
    // Each pause counts as it was meant, not by the clock: no timer runs while a phone has the app in the background, and
    // after that the person still gets the rest of the time.
    for (let leftMs = timeoutMs - delayMs; !hasEnded; leftMs -= intervalMs) {
      void askInTurn()
      await wait(Math.min(intervalMs, leftMs))
      if (leftMs < intervalMs) break
    }
    if (!hasEnded) onTimeout()
  }

  void run()
  return () => {
    hasEnded = true
  }
}
