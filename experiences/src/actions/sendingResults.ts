import { type CardListState } from './cardListState'
import { type MarkActionResult } from './markAction'
import { type ActionListEntry, actionsOf } from './SingleAction'

const completeAction = (
  entry: ActionListEntry,
  { justMarkedId, nextBackendId }: MarkActionResult,
  endDate: Date,
): ActionListEntry => {
  const completedIndex = actionsOf(entry).findIndex(action => action.id === justMarkedId && !action.endDate)
  if (completedIndex < 0) return entry
  if (entry.singleAction) return { singleAction: { ...entry.singleAction, endDate } }

  const actions = entry.actionSeries.actions.map((action, index) => {
    if (index === completedIndex) return { ...action, endDate }
    const isNext = index === completedIndex + 1
    return isNext && nextBackendId ? { ...action, backendId: nextBackendId } : action
  })
  return { actionSeries: { ...entry.actionSeries, actions } }
}

/**
 * Returns the entries after the back end has accepted some actions as complete. In a series the next step gets the id that
 * the back end has assigned to it, without which it couldn't be completed.
 */
const completeActions = (entries: ActionListEntry[], results: MarkActionResult[]) => {
  const now = new Date()
  return entries.map(entry =>
    results.reduce((changed, result) => completeAction(changed, result, now), entry),
  )
}

/** The ids of the actions that were sent, but that the back end hasn't accepted. */
export const getFailedIds = ({ sendingIds }: CardListState, results: MarkActionResult[]) =>
  sendingIds.filter(id => !results.some(({ justMarkedId }) => justMarkedId === id))

/** Returns the changes to the list once the sent actions have their results. Those that have failed are marked again. */
export const getChangesAfterSending = (state: CardListState, results: MarkActionResult[]) => ({
  entries: completeActions(state.entries, results),
  sendingIds: [],
  markedIds: [...getFailedIds(state, results), ...state.markedIds],
  isNewHabitShown: state.isNewHabitShown || results.some(({ refreshHH }) => refreshHH),
})

/**
 * Whether the list has to be loaded again to learn what follows one of these completed actions in its series:
 * - After a questionnaire, the next step has no `backendId` yet, since `markAction` sends nothing for the questionnaire.
 * - After the last step, the back end may have assigned another series.
 */
export const isReloadNeeded = (entries: ActionListEntry[], results: MarkActionResult[]) => {
  const completedIds = results.map(({ justMarkedId }) => justMarkedId)
  return entries.some(({ actionSeries }) =>
    actionSeries?.actions.some(
      ({ id }, index, actions) => completedIds.includes(id) && !actions[index + 1]?.backendId,
    ),
  )
}
