import { type OrderDraft } from '@zelto/experiences/supplies/OrderForm'
import { isOverADayAgo } from '@zelto/utils/isOverADayAgo'
import { getDraft, saveDraft } from '../../storage/drafts'

interface DatedDraft {
  draft: OrderDraft
  typedAt: number
}

/**
 * Keeps what the person types into an order form, so that they find it when they open the form again on the same day. `name`
 * identifies what they order.
 */
export const useOrderDraft = (person: string | number | null, name: string) => {
  const draftName = `${name} typed`
  const stored = getDraft<DatedDraft>(person, draftName)
  return {
    /** Props for the form, which starts with the draft and reports each change. */
    draftProps: {
      draft: stored && !isOverADayAgo(stored.typedAt) ? stored.draft : undefined,
      onChange: (draft: OrderDraft) =>
        saveDraft(person, draftName, { draft, typedAt: Date.now() } satisfies DatedDraft),
    },
    deleteTypedDraft: () => saveDraft(person, draftName, undefined),
  }
}
