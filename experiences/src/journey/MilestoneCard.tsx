import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { type ReactElement, useContext } from 'react'
import { StyleSheet } from 'react-native'
import { ActionCard } from '../actions/ActionCard'
import { createActionDetails } from '../actions/createActionDetails'
import { type SingleAction } from '../actions/SingleAction'
import { getActionProgress } from './actionProgress'
import { getMilestoneButton } from './getMilestoneButton'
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

/** The properties of both kinds of cards below. They say whether the patient is past the milestone, at it, or before it. */
const getCommonCardProps = (milestone: TreatmentJourneySeries) => {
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

/** The card of a series as a whole. */
const SeriesCard = ({ milestone: series, onCoursePressed }: MilestoneCardProps) => (
  <ActionCard
    {...getCommonCardProps(series)}
    actionCardSeries={series.actions.map(action => ({ ...action, isComplete: !!action.endDate }))}
    seriesTitle={series.title}
    seriesDescription={series.description}
    seriesType={series.seriesType}
    onSeriesPressed={() => onCoursePressed?.(series)}
  />
)

/** The card of a milestone's only action. A press on its texts shows the action's details. */
const SingleActionCard = ({ milestone, course, links }: MilestoneCardProps) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const action = milestone.actions[0]!
  const button = getMilestoneButton(action, links)
  const showDetails = () => {
    const details = createActionDetails({
      action,
      series: course?.actions,
      title: course?.title,
      completedActions: (course?.actions ?? []).filter(({ endDate }) => endDate).map(({ id }) => id),
      analyticsClient,
      onCtaPressed: button?.onPress,
      fromJourney: true,
    })
    links.displayActionDetails(details, action.id)
  }
  return (
    <ActionCard
      {...getCommonCardProps(milestone)}
      actionCardSingle={{
        id: action.id,
        title: action.title,
        description: action.whatDetails,
        timeToComplete: action.timeToComplete,
        // The title of a completed action isn't crossed out in the journey: the icon beside the card says that it is complete.
        isComplete: false,
        primaryButtonLabel: button?.label,
        onPressPrimaryButton: button?.onPress,
        onPress: showDetails,
      }}
    />
  )
}

/** The card of a milestone: of a series as a whole, or of its action if there is only one. */
export const MilestoneCard = (props: MilestoneCardProps) =>
  props.milestone.actions.length > 1 ? <SeriesCard {...props} /> : <SingleActionCard {...props} />
