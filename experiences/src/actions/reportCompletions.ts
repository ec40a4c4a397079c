import { type CardListHost } from './CardListHost'
import { type CardListStore } from './createCardListStore'
import { type MarkActionResult } from './markAction'

/** Tells the screen around the list which actions the back end has accepted as complete, and what follows from that. */
export const reportCompletions = (
  results: MarkActionResult[],
  host: CardListHost,
  { getState }: Pick<CardListStore, 'getState'>,
) => {
  for (const { justMarkedId } of results) host.onMarkedComplete?.(justMarkedId)
  if (results.some(({ refreshHH }) => refreshHH)) host.refreshRoviviyHabits?.()

  const { entries, isLoading } = getState()
  const hasNextStep = results.some(({ nextBackendId }) => nextBackendId)
  // A load that is under way will report the entries itself.
  if (hasNextStep && !isLoading) host.onSkipRetrieveActions?.(entries)
}
