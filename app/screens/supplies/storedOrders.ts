import { type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { deleteDraftIfSame, getDraft, saveDraft } from '../../storage/drafts'

/** An order that is being sent, or that has ended. */
export interface PlacedOrder {
  placedAt: number
  /** Never rejects. */
  outcome: Promise<OrderOutcome>
}

/**
 * Stores an order, so that a page that opens later can wait for its outcome. `name` identifies what was ordered. The order is stored in
 * memory, among the person's drafts, which are deleted when the person logs out.
 */
export const storeOrder = (person: string | number | null, name: string, order: PlacedOrder) =>
  saveDraft(person, name, order)

export const getStoredOrder = (person: string | number | null, name: string) =>
  getDraft<PlacedOrder>(person, name)

/** Deletes an order, unless a later one has already replaced it. */
export const deleteStoredOrder = (person: string | number | null, name: string, order: PlacedOrder) =>
  deleteDraftIfSame(person, name, order)

/** Whether an order was placed over a day ago. Who comes to its page now wants to order again, not to read that it was placed. */
export const isOldOrder = (order: PlacedOrder | undefined) => !!order && isOverADayAgo(order.placedAt)
