import { type SingleAction } from '../actions/SingleAction'
import { type TreatmentJourneyStage } from './TreatmentJourneyStage'

/** Without any actions it is complete, too. */
export const isSeriesComplete = ({ actions }: { actions: SingleAction[] }) =>
  actions.every(({ endDate }) => !!endDate)

export const isStageComplete = ({ series }: Pick<TreatmentJourneyStage, 'series'>) =>
  series.every(isSeriesComplete)

export const getStageProgress = ({ series }: Pick<TreatmentJourneyStage, 'series'>) => {
  const totalMilestones = series.length
  const completedMilestones = series.filter(isSeriesComplete).length
  const percentComplete = totalMilestones && Math.trunc((100 * completedMilestones) / totalMilestones)
  return { percentComplete, completedMilestones, totalMilestones }
}

/** Some of its courses are complete, but not all. */
export const isStageInProgress = (stage: Pick<TreatmentJourneyStage, 'series'>) => {
  const { completedMilestones, totalMilestones } = getStageProgress(stage)
  return completedMilestones > 0 && completedMilestones < totalMilestones
}
