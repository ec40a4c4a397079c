import { type ActionListEntry, type SingleAction } from '../actions/SingleAction'
import { markActionProgress } from './actionProgress'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

const markAsCompleted = (action: SingleAction) => markActionProgress(action, 'completed')

/**
 * Marks the completed actions at the start of the current series, and the one after them, which is the patient's current
 * action.
 */
const markCurrentSeries = (actions: SingleAction[], completedIds: Set<string>) => {
  const currentIndex = actions.findIndex(({ id }) => !completedIds.has(id))
  if (currentIndex < 0) return actions.map(markAsCompleted)
  return [
    ...actions.slice(0, currentIndex).map(markAsCompleted),
    markActionProgress(actions[currentIndex]!, 'current'),
    ...actions.slice(currentIndex + 1),
  ]
}

/**
 * Returns the stages of the treatment journey with the patient's progress marked in their actions. `assigned` are the entries
 * of the patient's action list. The assigned series that comes last in the journey is the current one, and all series before
 * it count as completed. If no series is assigned, the patient has completed the whole journey.
 */
export const markJourneyProgress = (
  stages: TreatmentJourneyStage[],
  assigned: ActionListEntry[],
): TreatmentJourneyStage[] => {
  const assignedSeries = assigned.flatMap(({ actionSeries }) => actionSeries ?? [])
  const assignedIds = new Set(assignedSeries.map(({ backendId }) => backendId))
  const assignedActions = assignedSeries.flatMap(({ actions }) => actions)
  const completedIds = new Set(assignedActions.filter(({ endDate }) => endDate).map(({ id }) => id))

  const journeySeries = stages.flatMap(({ series }) => series)
  const currentIndex = assignedSeries.length
    ? journeySeries.findLastIndex(({ backendId }) => assignedIds.has(backendId))
    : journeySeries.length

  const markActions = (actions: SingleAction[], seriesIndex: number) => {
    if (seriesIndex < currentIndex) return actions.map(markAsCompleted)
    return seriesIndex === currentIndex ? markCurrentSeries(actions, completedIds) : actions
  }
  return stages.map(stage => ({
    ...stage,
    series: stage.series.map(series => ({
      ...series,
      actions: markActions(series.actions, journeySeries.indexOf(series)),
    })),
  }))
}
