// How far the patient has come in the treatment journey, once `markJourneyProgress` has marked its actions. The journey has
// stages, a stage has series, and a series has actions. "Milestone" and "course" are the words for a series that patients see.

import { type SingleAction } from '../actions/SingleAction'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

type StageSeries = Pick<TreatmentJourneyStage, 'series'>

/** A series without actions counts as complete, even before the patient starts: there is nothing to do in it. */
export const isSeriesComplete = ({ actions }: { actions: SingleAction[] }) =>
  actions.every(({ endDate }) => !!endDate)

export const isStageComplete = ({ series }: StageSeries) => series.every(isSeriesComplete)

export const getStageProgress = ({ series }: StageSeries) => {
  const totalMilestones = series.length
  const completedMilestones = series.filter(isSeriesComplete).length
  const percentComplete = totalMilestones && Math.trunc((100 * completedMilestones) / totalMilestones)
  return { percentComplete, completedMilestones, totalMilestones }
}

/** Whether some series of the stage are complete, but not all. */
export const isStageInProgress = (stage: StageSeries) => {
  const { completedMilestones, totalMilestones } = getStageProgress(stage)
  return completedMilestones > 0 && completedMilestones < totalMilestones
}
