import { wait } from '@zelto/utils/wait'
import { errorStatus, isRefusal } from './apiError'

const FIRST_PAUSE_MS = 15_000
const LONGEST_PAUSE_MS = 120_000

/** Tries again and again while the app runs. Gives the status if the back end refuses it for good. Never rejects. */
export const insist = async (
  work: () => Promise<unknown>,
  pauseMs = FIRST_PAUSE_MS,
): Promise<number | undefined> => {
  try {
    await work()
    return undefined
  } catch (thrown) {
    if (isRefusal(thrown)) return errorStatus(thrown)
  }
  await wait(pauseMs)
  return insist(work, Math.min(2 * pauseMs, LONGEST_PAUSE_MS))
}
