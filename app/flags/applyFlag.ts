/** How long to wait for the flag service before the default is used. */
const PATIENCE_MS = 3000

/**
 * Calls `apply` with the value of a flag, or with the default if the flag service is slow or fails. A value that comes
 * late is still applied, even if the screen that asked for it is gone.
 */
export const applyFlag = <Value>(
  reading: Promise<Value>,
  otherwise: Value,
  apply: (value: Value) => void,
) => {
  const timer = setTimeout(() => apply(otherwise), PATIENCE_MS)
  void reading
    .catch(() => otherwise)
    .then(value => {
      clearTimeout(timer)
      apply(value)
    })
}
