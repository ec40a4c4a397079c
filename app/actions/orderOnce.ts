import { getSupplyOrders } from '@zelto/utils/supplyOrders'
import { isSame } from '@zelto/utils/values'
import { wait } from '@zelto/utils/wait'
import { graphqlClient } from '../api/graphqlClient'
import { draftOf, keepDraft } from '../storage/drafts'
import { type AsyncAction } from '../store/actions'
import { selectPersonId, selectZeltoId } from '../store/slices/user'
import { sessionCheck } from './sessionCheck'

/** So long an order waits at most for the list of earlier ones. */
const LIST_TIMEOUT_MS = 5000
/**
 * Whoever orders the same later than that needs more. The list has orders only once they have shipped: the longer this is, the
 * more likely an earlier one would be taken for this one, and the patient would have no strips.
 */
const SAME_ORDER_MS = 3_600_000

/** One for all kinds of orders: the list doesn't tell which of them an order answers. */
const TRY = 'order tried'

interface Try {
  order: object
  time: number
  /** What the patient had ordered before. Absent if that couldn't be loaded. */
  idsBefore?: string[]
}

/**
 * Sends an order, unless the same one was tried before and has arrived: then only its answer got lost, and there is an
 * order that wasn't there before. If the orders can't be loaded, it is sent. Gives its id.
 */
export const orderOnce =
  (
    order: object,
    send: () => Promise<string | null | undefined>,
  ): AsyncAction<Promise<string | null | undefined>> =>
  async (_dispatch, getState) => {
    const person = selectPersonId(getState())
    const isSameSession = sessionCheck(getState)
    const loadIds = async () =>
      (await getSupplyOrders(selectZeltoId(getState()) ?? '', graphqlClient)).map(({ orderId }) => orderId)
    const ids = (await Promise.race([loadIds().catch(() => undefined), wait(LIST_TIMEOUT_MS)])) ?? undefined
    if (!isSameSession()) return undefined

    const tried = draftOf<Try>(person, TRY)
    const isAgain = tried && isSame(tried.order, order) && Date.now() - tried.time < SAME_ORDER_MS
    const idsBefore = isAgain ? tried.idsBefore : undefined
    const arrived = idsBefore && ids?.find(id => !idsBefore.includes(id))
    if (!arrived)
      keepDraft(person, TRY, {
        order,
        time: Date.now(),
        idsBefore: idsBefore ?? ids,
      } satisfies Try)
    const id = arrived ?? (await send())
    if (id) keepDraft(person, TRY, undefined)
    return id
  }
