import { type OrderOutcome } from '@zelto/experiences/supplies/OrderForm'
import { deleteDraftIfSame, getDraft, saveDraft } from '../../storage/drafts'

/** An order that is being sent, or that has ended. The promise resolves to its outcome, and never rejects. */
export type PlacedOrder = Promise<OrderOutcome>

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
