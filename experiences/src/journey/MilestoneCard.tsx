import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { messages } from '@zelto/translations/messages'
import { type ReactElement, useContext } from 'react'
import { StyleSheet } from 'react-native'
import { ActionCard } from '../actions/ActionCard'
import { createActionDetails } from '../actions/createActionDetails'
import { type SingleAction } from '../actions/SingleAction'
import { isActionReached } from './markJourneyProgress'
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

/** The button of an action: some can be opened again once they are complete, and the current one leads to Today. */
const getButton = (action: SingleAction, { goToLink, goToTodayPage }: JourneyLinks) => {
  const { ctaLink, endDate, reviewEnabled, reviewText = messages.defaultReviewText } = action
  if (!ctaLink) return undefined
  if (!endDate) return { label: messages.viewTodayScreen, onPress: goToTodayPage }
  return reviewEnabled ? { label: reviewText, onPress: () => goToLink(ctaLink, action) } : undefined
}

/** The card of a milestone: of a series as a whole, or of its action if there is only one. */
export const MilestoneCard = ({ milestone, course, links, onCoursePressed }: MilestoneCardProps) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const { actions, title, description, seriesType } = milestone
  const firstAction = actions[0]!
  const isComplete = isSeriesComplete(milestone)
  const isReached = isActionReached(firstAction)
  const cardProps = {
    stageView: true,
    isCurrentAction: !isComplete && isReached,
    isFutureAction: !isComplete && !isReached,
    seriesType,
    testID: TESTID_PRESSABLE,
    style: styles.card,
  }

  if (actions.length > 1)
    return (
      <ActionCard
        {...cardProps}
        actionCardSeries={actions.map(action => ({ ...action, isComplete: !!action.endDate }))}
        seriesTitle={title}
        seriesDescription={description}
        onSeriesPressed={() => onCoursePressed?.(milestone)}
      />
    )

  const button = getButton(firstAction, links)
  const showDetails = () => {
    const details = createActionDetails({
      action: firstAction,
      series: course?.actions,
      title: course?.title,
      completedActions: (course?.actions ?? []).filter(({ endDate }) => endDate).map(({ id }) => id),
      analyticsClient,
      onCtaPressed: isReached ? button?.onPress : undefined,
      fromJourney: true,
    })
    links.displayActionDetails(details, firstAction.id)
  }
  return (
    <ActionCard
      {...cardProps}
      actionCardSingle={{
        id: firstAction.id,
        title: firstAction.title,
        description: firstAction.whatDetails,
        timeToComplete: firstAction.timeToComplete,
        // The icon beside the card says whether the action is complete. Here, it would cross out the title.
        isComplete: false,
        // The card of a future action hides this button: see `isFutureAction`.
        primaryButtonLabel: button?.label,
        onPressPrimaryButton: button?.onPress,
        onPress: showDetails,
      }}
    />
  )
}
