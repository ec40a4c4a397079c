import { useIsVisible } from '@zelto/platform/navigation'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { intlFormatMessage } from '@zelto/utils/messages'
import { wait } from '@zelto/utils/wait'
import { useEffect, useReducer, useState } from 'react'
import { type Order, placeOrder } from '../../actions/placeOrder'
import { type AsyncAction } from '../../store/actions'
import { alertError, alertSuccess } from '../../store/creators/alerts'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'
import { deleteStoredOrder, getStoredOrder, isOldOrder, type PlacedOrder, storeOrder } from './storedOrders'
import { useOrderDraft } from './useOrderDraft'

/** After this time, a page that is on show has shown what became of its order. */
const PAGE_SHOWS_OUTCOME_MS = 300

interface OrderPage<Form> {
  /** Identifies what people order on the page. */
  name: string
  title: MessageDescriptor
  /** The error that the form shows after a failed order. */
  error: MessageDescriptor
  /** What the page says after a successful order. */
  success: MessageDescriptor
  /**
   * Loads the data of the form, such as the stored address. Resolves to 'ordered earlier' if the person needs no form any more, and to
   * nothing (`false`, `null` or `undefined`) if the load has failed.
   */
  loadForm: () => Promise<Form | 'ordered earlier' | false | null | undefined>
}

/**
 * For a page on which people order something.
 *
 * People may close the page while their order is being sent over a slow connection, and open it again. They must not place a second
 * order then. So the order is stored until they have seen its outcome, and each load of the page first waits for the stored order.
 */
export const useOrder = <Form extends object>({ name, title, error, success, loadForm }: OrderPage<Form>) => {
  const dispatch = useDispatch()
  const [person] = useState(useSelector(selectPersonId))
  const { draftProps, deleteTypedDraft } = useOrderDraft(person, name)

  const [formNumber, startNewForm] = useReducer((count: number) => count + 1, 0)
  const {
    data: page,
    tryAgain: reload,
    ...loadState
  } = useLoad(async () => {
    const order = getStoredOrder(person, name)
    const orderOutcome = await order?.outcome
    const outcome = orderOutcome === 'Success' && isOldOrder(order) ? undefined : orderOutcome
    if (outcome === 'Success') return { order, outcome }

    const form = await loadForm()
    if (form === 'ordered earlier') return { order, outcome: 'Success' as const }
    return form ? { order, outcome, form } : false
  }, formNumber)

  /** The last order of this page, if it has failed. The form shows the error even if `reload` fails, too. */
  const [failedOrder, setFailedOrder] = useState<PlacedOrder>()

  // Once the person has seen an outcome, the next page that they open must not show it again. While they are in another tab, they
  // haven't seen it.
  const isVisible = useIsVisible()
  useEffect(() => {
    if (!isVisible) return
    for (const order of [page?.order, failedOrder]) if (order) deleteStoredOrder(person, name, order)
  }, [isVisible, page, failedOrder, person, name])

  /**
   * Tells whoever has left the page by now in a banner what became of the order, unless they have logged out. Else they might wait for a
   * parcel that never comes, or order a second time.
   */
  const alertUnseenOutcome =
    (order: PlacedOrder): AsyncAction<Promise<void>> =>
    async (_dispatch, getState) => {
      const outcome = await order.outcome
      await wait(PAGE_SHOWS_OUTCOME_MS)
      const isSeen = getStoredOrder(person, name) !== order
      const isLoggedIn = selectPersonId(getState()) === person
      if (isSeen || !isLoggedIn) return
      if (outcome === 'Success') dispatch(alertSuccess(intlFormatMessage(success)))
      else dispatch(alertError(`${intlFormatMessage(title)}: ${intlFormatMessage(error)}`))
    }

  const submit = async (details: Order) => {
    const order = { placedAt: Date.now(), outcome: dispatch(placeOrder(details)) }
    storeOrder(person, name, order)
    // The new load waits for this order. If the order fails, the load gets the latest address for another try.
    reload()

    const outcome = await order.outcome
    if (outcome === 'Success') deleteTypedDraft()
    else setFailedOrder(order)
    void dispatch(alertUnseenOutcome(order))
    return outcome
  }

  /** For each return to the app. Staff may have corrected the address meanwhile, and an old order gives way to a new form. */
  const refresh = () => {
    if (page?.outcome !== 'Success') reload()
    else if (isOldOrder(page.order)) startNewForm()
  }

  return {
    form: page?.form,
    outcome: page?.outcome,
    load: { ...loadState, tryAgain: reload },
    refresh,
    submit,
    draftProps,
  }
}
