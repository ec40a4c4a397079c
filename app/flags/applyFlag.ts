/** How long a screen that everybody has to pass waits for a flag. */
const PATIENCE_MS = 3000

/**
 * Has a flag take effect: with its default when the flag service is slow or fails, and with its own value whenever that
 * comes, be the screen that asked still there or not.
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
