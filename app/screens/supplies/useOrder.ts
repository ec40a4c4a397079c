import { type OrderDraft, type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { useIsVisible } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { useEffect, useState } from 'react'
import { type Order, placeOrder } from '../../actions/placeOrder'
import { getDraft, discardDraft, saveDraft } from '../../storage/drafts'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'

/** What was typed into the form, until it is ordered. After a day it counts no more. */
interface Typed {
  draft: OrderDraft
  typedAt: number
}

/**
 * Gives what the form of an order needs, such as the stored address, or 'ordered earlier' if no form is due any more. Gives
 * `undefined`, `null` or `false` if that can't be loaded.
 */
type LoadForm<Form> = () => Promise<Form | 'ordered earlier' | undefined | null | false>

/**
 * For a page that orders something. `name` says what.
 *
 * An order is a promise of its outcome. It is kept for the person until they have seen how it went, and each load of the page waits
 * for it. So whoever closes the form on a slow line and opens it again learns how the order went, and places no second one.
 */
export const useOrder = <Form extends object>(name: string, loadForm: LoadForm<Form>) => {
  const dispatch = useDispatch()
  const [person] = useState(useSelector(selectPersonId))
  const typedName = `${name} typed`

  const { data: page, ...load } = useLoad(async () => {
    // Placed on this page, or on one that was closed before the order had an answer.
    const order = getDraft<Promise<OrderOutcome>>(person, name)
    const outcome = await order
    if (outcome === 'Success') return { order, outcome }

    const form = await loadForm()
    if (form === 'ordered earlier') return { order, outcome: 'Success' as const }
    const hasFailed = !form
    return !hasFailed && { order, outcome, form }
  })

  /** Has failed on this page. The form says so at once, also if no load works afterwards. */
  const [failedOrder, setFailedOrder] = useState<Promise<OrderOutcome>>()

  // The outcome is seen, unless the person is in another tab.
  const isVisible = useIsVisible()
  useEffect(() => {
    if (!isVisible) return
    for (const order of [page?.order, failedOrder]) if (order) discardDraft(person, name, order)
  }, [isVisible, page, failedOrder, person, name])

  const submit = async (details: Order) => {
    const order = dispatch(placeOrder(details))
    saveDraft(person, name, order)
    // Starts the load above anew. It waits for this order, and then gives its outcome, with the latest address for another try.
    load.tryAgain()

    const outcome = await order
    if (outcome === 'Success') saveDraft(person, typedName, undefined)
    else setFailedOrder(order)
    return outcome
  }

  const typed = getDraft<Typed>(person, typedName)
  /** For the form, which begins with the draft, and tells of each change. */
  const draftProps = {
    draft: typed && !isOverADayAgo(typed.typedAt) ? typed.draft : undefined,
    onChange: (draft: OrderDraft) =>
      saveDraft(person, typedName, { draft, typedAt: Date.now() } satisfies Typed),
  }
  return { form: page?.form, outcome: page?.outcome, load, submit, draftProps }
}
