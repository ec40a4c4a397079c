import { captureException } from '@zelto/platform/crashReporter'

/** How long to wait for the flag service before the fallback is used. */
const TIMEOUT_MS = 3000

/**
 * Calls `apply` with the value of a flag, or with the fallback if the flag service fails. If the service takes more than three
 * seconds, `apply` is called twice: with the fallback, and later with the value, even if the screen is closed by then.
 */
export const applyFlag = <Value>(flag: Promise<Value>, fallback: Value, apply: (value: Value) => void) => {
  const timer = setTimeout(() => apply(fallback), TIMEOUT_MS)
  void flag
    .catch(error => {
      captureException(error)
      return fallback
    })
    .then(value => {
      clearTimeout(timer)
      apply(value)
    })
}
