import { type OrderDraft, type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { useIsVisible } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { isLongPast } from '@zelto/utils/isLongPast'
import { useEffect, useState } from 'react'
import { type Order, placeOrder } from '../../actions/placeOrder'
import { draftOf, forgetDraft, keepDraft } from '../../storage/drafts'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'

/** What was typed into the form, until it is ordered. After a day it counts no more. */
interface Typed {
  draft: OrderDraft
  typedAt: number
}

/**
 * For a page that orders something. `name` says what, and `loadForm` gives what its form needs, or false if that fails.
 *
 * An order is a promise of its outcome. It is kept for the person until they have seen how it went, and each load waits for
 * it. So whoever closes the form on a slow line and opens it again learns how the order went, and places no second one.
 */
export const useOrder = <Form>(name: string, loadForm: () => Promise<Form | false>) => {
  const dispatch = useDispatch()
  const [person] = useState(useSelector(selectPersonId))
  const typedName = `${name} typed`

  const { data: page, ...load } = useLoad(async () => {
    // Placed on this page, or on one that was closed before the order had an answer.
    const order = draftOf<Promise<OrderOutcome>>(person, name)
    const outcome = await order
    const form = outcome === 'Success' ? undefined : await loadForm()
    return form !== false && { order, outcome, form }
  })

  // The outcome is seen, unless the person is in another tab.
  const isVisible = useIsVisible()
  useEffect(() => {
    if (isVisible && page?.order) forgetDraft(person, name, page.order)
  }, [isVisible, page, person, name])

  const submit = async (details: Order) => {
    const order = dispatch(placeOrder(details))
    keepDraft(person, name, order)
    // This load waits for the order. If that fails, the next try needs the latest address.
    load.tryAgain()

    const outcome = await order
    if (outcome === 'Success') keepDraft(person, typedName, undefined)
    return outcome
  }

  const typed = draftOf<Typed>(person, typedName)
  const typing = {
    draft: typed && !isLongPast(typed.typedAt) ? typed.draft : undefined,
    onChange: (draft: OrderDraft) =>
      keepDraft(person, typedName, { draft, typedAt: Date.now() } satisfies Typed),
  }
  return { form: page?.form, outcome: page?.outcome, load, submit, typing }
}
