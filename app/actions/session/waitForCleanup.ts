const MAX_WAIT_MS = 3000

/**
 * Waits until a cleanup of the phone has ended, but no longer than three seconds: a native service that never answers must not
 * block a login or a logout. A slower cleanup continues in the background, at the risk of also deleting something of the next
 * session.
 */
export const waitForCleanup = (cleanup: Promise<unknown>) => {
  let timer: ReturnType<typeof setTimeout>
  const timeout = new Promise(resolve => (timer = setTimeout(resolve, MAX_WAIT_MS)))
  return Promise.race([cleanup, timeout]).finally(() => clearTimeout(timer))
}
