import { type ReactElement } from 'react'
import { StyleSheet } from 'react-native'
import { ActionCard } from '../actions/ActionCard'
import { type SingleAction } from '../actions/SingleAction'
import { getActionProgress } from './actionProgress'
import { MilestoneActionCard } from './MilestoneActionCard'
import { isSeriesComplete } from './progress'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

export const TESTID_PRESSABLE = 'testid_pressable'

const styles = StyleSheet.create({ card: { marginTop: 0, marginBottom: 24 } })

/** What the host of a journey view does for it. */
export interface JourneyLinks {
  /** Opens what an action is about. */
  goToLink: (link: string, action: SingleAction) => void
  /** Shows the details of the action with this id. */
  displayActionDetails: (details: ReactElement, actionId: string) => void
  /** Closes the journey. The current action is completed on Today. */
  goToTodayPage: () => void
}

export interface MilestoneCardProps {
  /**
   * What the card is about, with at least one action: a series, or a single action of the series `course`, which is wrapped into
   * a series of its own.
   */
  milestone: TreatmentJourneySeries
  /** Only for a single action: the series that it belongs to. */
  course?: TreatmentJourneySeries
  links: JourneyLinks
  /** Opens a series with several actions. */
  onCoursePressed?: (course: TreatmentJourneySeries) => void
}

/** Tells the card whether the patient is past the milestone, at it, or before it. */
const getCardProps = (milestone: TreatmentJourneySeries) => {
  const isComplete = isSeriesComplete(milestone)
  const isFuture = !isComplete && getActionProgress(milestone.actions[0]!) === 'future'
  return {
    stageView: true,
    isCurrentAction: !isComplete && !isFuture,
    isFutureAction: isFuture,
    testID: TESTID_PRESSABLE,
    style: styles.card,
  }
}

/** The card of a milestone: of a series as a whole, or of its action if there is only one. */
export const MilestoneCard = ({ milestone, course, links, onCoursePressed }: MilestoneCardProps) => {
  const cardProps = getCardProps(milestone)
  const { actions, title, description, seriesType } = milestone
  if (actions.length === 1)
    return <MilestoneActionCard action={actions[0]!} {...{ course, links, cardProps }} />
  return (
    <ActionCard
      {...cardProps}
      actionCardSeries={actions.map(action => ({ ...action, isComplete: !!action.endDate }))}
      seriesTitle={title}
      seriesDescription={description}
      seriesType={seriesType}
      onSeriesPressed={() => onCoursePressed?.(milestone)}
    />
  )
}
