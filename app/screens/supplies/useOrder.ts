import { type OrderDraft, type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { useIsVisible } from '@zelto/platform/navigation'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { isLongPast } from '@zelto/utils/isLongPast'
import { useEffect, useState } from 'react'
import { type Order, placeOrder } from '../../actions/placeOrder'
import { draftOf, keepDraft } from '../../storage/drafts'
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
 * An order is a promise of its outcome. It is kept for the person until they have seen how it went, and the form is loaded
 * only once it has ended. So whoever closes the form on a slow line and opens it again learns how the order went, and places
 * no second one.
 */
export const useOrder = <Form>(name: string, loadForm: () => Promise<Form | false>) => {
  const dispatch = useDispatch()
  const [person] = useState(useSelector(selectPersonId))
  const typedName = `${name} typed`

  const [order, setOrder] = useState(() => draftOf<Promise<OrderOutcome>>(person, name))
  const { data: outcome } = useLoad(async () => order, order)
  const { data: form, ...load } = useLoad(async () => {
    const isOrdered = (await order) === 'Success'
    return isOrdered ? undefined : loadForm()
  })

  // The form says it if an order has failed. The person may be in another tab meanwhile.
  const isOnPage = outcome === 'Success' || (outcome === 'Error' && !!form)
  const isSeen = useIsVisible() && isOnPage
  useEffect(() => {
    // Another page may have shown it already, and even have placed the next order.
    if (!isSeen || draftOf(person, name) !== order) return
    keepDraft(person, name, undefined)
    if (outcome === 'Success') keepDraft(person, typedName, undefined)
  }, [isSeen, order, outcome, person, name, typedName])

  const submit = (details: Order) => {
    const placed = dispatch(placeOrder(details))
    keepDraft(person, name, placed)
    setOrder(placed)
    // Loads the form anew if the order fails: the next try needs the latest address. Until then no answer changes the form.
    load.tryAgain()
    return placed
  }

  const typed = draftOf<Typed>(person, typedName)
  const typing = {
    draft: typed && !isLongPast(typed.typedAt) ? typed.draft : undefined,
    onChange: (draft: OrderDraft) =>
      keepDraft(person, typedName, { draft, typedAt: Date.now() } satisfies Typed),
  }
  return { form, outcome, load, submit, typing }
}
