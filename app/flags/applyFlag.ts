import { captureException } from '@zelto/platform/crashReporter'

/** How long to wait for the flag service before the default is used. */
const TIMEOUT_MS = 3000

/**
 * Calls `apply` with the value of a flag, or with the default if the flag service is slow or fails. A value that comes
 * late is still applied, even if the screen that asked for it is gone.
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
