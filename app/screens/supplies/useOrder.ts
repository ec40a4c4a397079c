import { type OrderDraft, type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { useIsVisible } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { useEffect, useState } from 'react'
import { type Order, placeOrder } from '../../actions/placeOrder'
import { getDraft, deleteDraftIfSame, saveDraft } from '../../storage/drafts'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'

/** What the person has typed into the form. It is stored until the order is placed, and ignored after a day. */
interface TypedDraft {
  draft: OrderDraft
  typedAt: number
}

/**
 * Loads what the form needs, such as the stored address. Returns 'ordered earlier' if the person needs no form any more, and
 * `undefined`, `null` or `false` if the load has failed.
 */
type LoadForm<Form> = () => Promise<Form | 'ordered earlier' | undefined | null | false>

/**
 * For a page on which people order something. `name` identifies what they order.
 *
 * People may close the page while their order is being sent over a slow connection, and open it again. They must not place a second
 * order then. So the promise of the order's outcome is stored until they have seen the outcome, and each load of the page waits for it.
 */
export const useOrder = <Form extends object>(name: string, loadForm: LoadForm<Form>) => {
  const dispatch = useDispatch()
  const [person] = useState(useSelector(selectPersonId))
  /** `name` stores the promise of the order, and this name what was typed. */
  const typedName = `${name} typed`

  const { data: page, ...load } = useLoad(async () => {
    // The order may have been placed on this page, or before the page was closed and opened again.
    const order = getDraft<Promise<OrderOutcome>>(person, name)
    const outcome = await order
    if (outcome === 'Success') return { order, outcome }

    const form = await loadForm()
    if (form === 'ordered earlier') return { order, outcome: 'Success' as const }
    const hasFailed = !form
    return !hasFailed && { order, outcome, form }
  })

  /** The last order on this page, if it has failed. The form shows that even if the next load fails, too. */
  const [failedOrder, setFailedOrder] = useState<Promise<OrderOutcome>>()

  // Once the person has seen the outcome, the stored order isn't needed any more. They may be in another tab meanwhile.
  const isVisible = useIsVisible()
  useEffect(() => {
    if (!isVisible) return
    for (const order of [page?.order, failedOrder]) if (order) deleteDraftIfSame(person, name, order)
  }, [isVisible, page, failedOrder, person, name])

  const submit = async (details: Order) => {
    const order = dispatch(placeOrder(details))
    saveDraft(person, name, order)
    // Starts another load, which waits for this order. If the order fails, the form then has the latest address for another try.
    load.tryAgain()

    const outcome = await order
    if (outcome === 'Success') saveDraft(person, typedName, undefined)
    else setFailedOrder(order)
    return outcome
  }

  const typed = getDraft<TypedDraft>(person, typedName)
  /** Props for the form, which starts with the draft and reports each change. */
  const draftProps = {
    draft: typed && !isOverADayAgo(typed.typedAt) ? typed.draft : undefined,
    onChange: (draft: OrderDraft) =>
      saveDraft(person, typedName, { draft, typedAt: Date.now() } satisfies TypedDraft),
  }
  return { form: page?.form, outcome: page?.outcome, load, submit, draftProps }
}
