import { type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { captureException } from '@zelto/platform/crashReporter'
import { errorStatus } from '../api/apiError'
import { RequestFailure } from '../api/RequestFailure'
import { type AsyncAction } from '../store/actions'
import { sessionCheck } from './sessionCheck'
import { loginErrorHandler } from './statusHandlers'

export interface Order {
  /** What is ordered, in the words of a crash report: "supplies". */
  what: string
  /** Gives the id of the order. Without one the order counts as failed, and the patient may try again. */
  send: () => Promise<string | null | undefined>
  /** What is done once it is placed. If that fails, it is only reported: otherwise the patient would order again. */
  afterwards: (() => unknown)[]
}

/** Places an order, and gives how that went. Never rejects. */
export const placeOrder =
  ({ what, send, afterwards }: Order): AsyncAction<Promise<OrderOutcome>> =>
  async (dispatch, getState) => {
    const isSameSession = sessionCheck(getState)
    try {
      if (!(await send())) throw new RequestFailure({})
    } catch (thrown) {
      captureException(new Error(`The ${what} could not be ordered`, { cause: thrown }))
      if (isSameSession()) await dispatch(loginErrorHandler(errorStatus(thrown)))
      return 'Error'
    }
    // Otherwise the next person on the phone would get what follows from this order.
    if (!isSameSession()) return 'Success'
    for (const step of afterwards) Promise.resolve().then(step).catch(captureException)
    return 'Success'
  }
