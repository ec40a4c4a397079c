import { useIsVisible } from '@zelto/platform/navigation'
import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect } from 'react'
import { type AsyncAction } from '../../store/actions'
import { alertError } from '../../store/creators/alerts'
import { useDispatch } from '../../store/hooks'
import { selectPersonId } from '../../store/slices/user'
import { getStoredOrder, type PlacedOrder } from './storedOrders'

interface OrderPage {
  person: string | number | null
  /** Identifies what is ordered on the page. */
  name: string
  title: MessageDescriptor
  /** The error that the page's form shows after a failed order. */
  error: MessageDescriptor
}

/** The pages on which people order something, as long as they are visible. */
const visiblePages = new Set<Pick<OrderPage, 'name'>>()

/** Orders whose failure a banner has already told. */
const alertedOrders = new WeakSet<PlacedOrder>()

/**
 * Waits for the stored order, and tells in a banner if it has failed. Does nothing if the page is visible again by then, because it shows
 * the error itself, nor after a logout.
 */
const alertHiddenFailure =
  ({ person, name, title, error }: OrderPage): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const order = getStoredOrder(person, name)
    if (!order || (await order.outcome) === 'Success') return

    const isVisible = [...visiblePages].some(page => page.name === name)
    const isLoggedIn = selectPersonId(getState()) === person
    // An order whose error was seen is no longer stored.
    const isStored = getStoredOrder(person, name) === order
    if (isVisible || !isLoggedIn || !isStored || alertedOrders.has(order)) return
    alertedOrders.add(order)
    dispatch(alertError(`${intlFormatMessage(title)}: ${intlFormatMessage(error)}`))
  }

/** Tells people in a banner that their order has failed, if they have left its page or covered it before they could see that there. */
export const useHiddenFailureAlert = ({ person, name, title, error }: OrderPage) => {
  const dispatch = useDispatch()
  const isVisible = useIsVisible()
  useEffect(() => {
    if (!isVisible) return undefined
    const page = { name }
    visiblePages.add(page)
    return () => {
      visiblePages.delete(page)
      void dispatch(alertHiddenFailure({ person, name, title, error }))
    }
  }, [isVisible, person, name, title, error, dispatch])
}
