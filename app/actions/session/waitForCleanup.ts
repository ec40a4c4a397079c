import { wait } from '@zelto/utils/wait'

const MAX_WAIT_MS = 3000

/**
 * Waits until a cleanup of the phone has ended, but no longer than three seconds: a native service that never answers must not
 * block a login or a logout. A slower cleanup continues in the background.
 */
export const waitForCleanup = (cleanup: Promise<unknown>) => Promise.race([cleanup, wait(MAX_WAIT_MS)])
