import { wait } from '@zelto/utils/wait'
import { errorStatus, isRefusal } from './apiError'

const PAUSE_MS = 15_000

/** Tries again and again while the app runs. Gives the status if the back end refuses it for good. */
export const insist = async (work: () => Promise<unknown>): Promise<number | undefined> => {
  try {
    await work()
    return undefined
  } catch (thrown) {
    if (isRefusal(thrown)) return errorStatus(thrown)
  }
  await wait(PAUSE_MS)
  return insist(work)
}
