import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { messages } from '@zelto/translations/messages'
import { type ReactElement, useContext } from 'react'
import { StyleSheet } from 'react-native'
import { ActionCard } from '../actions/ActionCard'
import { createActionDetails } from '../actions/createActionDetails'
import { type SingleAction } from '../actions/SingleAction'
import { getActionProgress } from './actionProgress'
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
  /** A series, or an action of `course` that is presented as a series of its own. It has at least one action. */
  milestone: TreatmentJourneySeries
  /** The series to which the action belongs, if the milestone is an action. */
  course?: TreatmentJourneySeries
  links: JourneyLinks
  /** Opens a series with several actions. */
  onCoursePressed?: (course: TreatmentJourneySeries) => void
}

/** The button of an action. The current one leads to Today, and some can be opened again once they are complete. */
const getButton = (action: SingleAction, { goToLink, goToTodayPage }: JourneyLinks) => {
  const { ctaLink, reviewEnabled, reviewText = messages.defaultReviewText } = action
  const progress = getActionProgress(action)
  if (!ctaLink || progress === 'future') return undefined
  if (progress === 'current') return { label: messages.viewTodayScreen, onPress: goToTodayPage }
  return reviewEnabled ? { label: reviewText, onPress: () => goToLink(ctaLink, action) } : undefined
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
  const button = getButton(action, links)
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
