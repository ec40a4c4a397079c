import { wait } from '@zelto/utils/wait'
import { errorStatus, isRefusal } from './apiError'

const FIRST_PAUSE_MS = 15_000
const LONGEST_PAUSE_MS = 120_000

/**
 * Repeats a request until it succeeds or the back end refuses it for good (`isRefusal`). Returns undefined after a success, and
 * the HTTP status after a refusal. Never rejects. The attempts end with the app, so this may stay pending for hours.
 */
export const retryTemporaryFailures = async (
  sendRequest: () => Promise<unknown>,
  pauseMs = FIRST_PAUSE_MS,
): Promise<number | undefined> => {
  try {
    await sendRequest()
    return undefined
  } catch (thrown) {
    if (isRefusal(thrown)) return errorStatus(thrown)
  }
  await wait(pauseMs)
  return retryTemporaryFailures(sendRequest, Math.min(2 * pauseMs, LONGEST_PAUSE_MS))
}
