import { captureException } from '@zelto/platform/crashReporter'
import { RequestFailure } from '../api/request'
import { type AsyncAction } from '../store/actions'
import { load } from './load'
import { loginErrorHandler } from './statusHandlers'

/**
 * Sends an order, and rejects unless the back end gives it an id: that alone decides whether anything was ordered. What
 * follows can only be reported if it fails, or the patient would order again.
 */
export const placeOrder =
  (
    what: string,
    send: () => Promise<string | null | undefined>,
    ...following: (() => unknown)[]
  ): AsyncAction<Promise<void>> =>
  async dispatch => {
    let isOrdered = false
    const run = async () => {
      try {
        if (!(await send())) throw new RequestFailure({})
        isOrdered = true
      } catch (thrown) {
        captureException(new Error(`The ${what} could not be ordered`, { cause: thrown }))
        throw thrown
      }
    }
    const isSameSession = await dispatch(load({ run, handleStatus: loginErrorHandler }))
    if (!isOrdered) throw new Error('Nothing was ordered')
    if (!isSameSession) return
    for (const follow of following) Promise.resolve().then(follow).catch(captureException)
  }
