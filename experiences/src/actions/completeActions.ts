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
export const completeActions = (entries: ActionListEntry[], results: MarkActionResult[]) => {
  const now = new Date()
  return entries.map(entry =>
    results.reduce((changed, result) => completeAction(changed, result, now), entry),
  )
}

/**
 * Whether the list has to be loaded again to learn what follows one of these completed actions in its series:
 * - After a questionnaire, the next step has no `backendId` yet, since `markAction` sends nothing for the questionnaire.
 * - After the last step, the back end may have assigned another series.
 */
export const isReloadNeeded = (entries: ActionListEntry[], completedIds: string[]) =>
  entries.some(({ actionSeries }) =>
    actionSeries?.actions.some(
      ({ id }, index, actions) => completedIds.includes(id) && !actions[index + 1]?.backendId,
    ),
  )
