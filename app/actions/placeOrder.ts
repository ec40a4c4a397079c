import { type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { captureException } from '@zelto/platform/crashReporter'
import { errorStatus } from '../api/apiError'
import { type AsyncAction } from '../store/actions'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler } from './statusHandlers'

export interface Order {
  /** What is ordered, for crash reports, such as "supplies". */
  what: string
  /** Sends the order and returns its id. Without an id, the outcome is 'Error'. */
  send: () => Promise<string | null | undefined>
  /**
   * Does what has to follow once the order is placed. The outcome doesn't wait for it. Its failure is only reported: if it was shown, the
   * patient might order a second time.
   */
  afterwards: () => unknown
}

/**
 * Places an order, and resolves to its outcome. Never rejects. A lost response counts as an error, too, because nobody can tell
 * whether the order has arrived.
 */
export const placeOrder =
  ({ what, send, afterwards }: Order): AsyncAction<Promise<OrderOutcome>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    try {
      const orderId = await send()
      if (!orderId) throw new Error('The response contains no id')
    } catch (thrown) {
      captureException(new Error(`The ${what} could not be ordered`, { cause: thrown }))
      if (isSameSession()) await dispatch(loginErrorHandler(errorStatus(thrown)))
      return 'Error'
    }
    // After a logout it would change the data of the next person on the phone.
    if (isSameSession()) Promise.resolve().then(afterwards).catch(captureException)
    return 'Success'
  }
