import { type ActionListEntry, type SingleAction } from '../actions/SingleAction'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

/** The steps of a course only say whether they have been reached. */
const reached = (action: SingleAction) => ({ ...action, backendId: 'defined' })
const completed = (action: SingleAction) => ({ ...reached(action), endDate: new Date() })

/** Up to the first step that isn't complete, which is the current one. */
const markCurrentCourse = (actions: SingleAction[], completedIds: Set<string>) => {
  const current = actions.findIndex(({ id }) => !completedIds.has(id))
  if (current < 0) return actions.map(completed)
  return actions.map((action, index) => {
    if (index > current) return action
    return index < current ? completed(action) : reached(action)
  })
}

/**
 * The same stages with the patient's progress in their actions. The assigned course that comes last in the journey is
 * the current one, and all before it count as complete. Without an assigned course the whole journey does.
 */
export const markJourneyProgress = (
  stages: TreatmentJourneyStage[],
  assigned: ActionListEntry[],
): TreatmentJourneyStage[] => {
  const assignedSeries = assigned.flatMap(({ actionSeries }) => actionSeries ?? [])
  const assignedIds = new Set(assignedSeries.map(({ backendId }) => backendId))
  const completedActions = assignedSeries.flatMap(({ actions }) => actions).filter(({ endDate }) => endDate)
  const completedIds = new Set(completedActions.map(({ id }) => id))

  const courses = stages.flatMap(({ series }) => series)
  const current = assignedSeries.length
    ? courses.findLastIndex(({ backendId }) => assignedIds.has(backendId))
    : courses.length
  const marked = courses.map((course, index) => {
    if (index > current) return course
    const { actions } = course
    return {
      ...course,
      actions: index < current ? actions.map(completed) : markCurrentCourse(actions, completedIds),
    }
  })
  return stages.map(stage => ({ ...stage, series: marked.splice(0, stage.series.length) }))
}
