import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { colors } from '@zelto/ui-kit/core/tokens'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { type ReactElement, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionCard } from '../actions/ActionCard'
import { createActionDetails } from '../actions/createActionDetails'
import { type SingleAction } from '../actions/SingleAction'
import { isActionReached } from './markJourneyProgress'
import { isSeriesComplete } from './progress'
import { type TreatmentJourneySeries } from './TreatmentJourneyStage'

export const TESTID_PRESSABLE = 'testid_pressable'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  iconAndLine: { alignItems: 'center', paddingTop: 16 },
  // The line reaches down to the icon of the next row, which has a padding of 16 above it.
  line: { flexGrow: 1, width: 1, marginBottom: -16, backgroundColor: colors.gray300 },
  cardColumn: { flex: 1 },
  card: { marginTop: 0, marginBottom: 24 },
})

/** What the host of a journey view does for it. */
export interface JourneyLinks {
  /** Opens what an action is about. */
  goToLink: (link: string, action: SingleAction) => void
  /** Shows the details of the action with this id. */
  displayActionDetails: (details: ReactElement, actionId: string) => void
  /** Closes the journey. The current action is completed on Today. */
  goToTodayPage: () => void
}

interface Props {
  /** A series, or an action of `course` that is presented as a series of its own. It has at least one action. */
  milestone: TreatmentJourneySeries
  /** The series whose actions are shown one by one, if the row belongs to a course and not to a stage. */
  course?: TreatmentJourneySeries
  isLast: boolean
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

/** A milestone of the treatment journey: its card, beside an icon that says whether it is complete. */
export const MilestoneRow = ({ milestone, course, isLast, links, onCoursePressed }: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
  const { actions, title, description, seriesType } = milestone
  const firstAction = actions[0]!
  const button = getButton(firstAction, links)
  const isComplete = isSeriesComplete(milestone)
  const isReached = isActionReached(firstAction)
  const iconLabel = useMessageText(messages.actionsCompleted, {
    COMPLETED: actions.filter(({ endDate }) => endDate).length,
    TOTAL: actions.length,
  })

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

  const seriesCard = {
    actionCardSeries: actions.map(action => ({ ...action, isComplete: !!action.endDate })),
    seriesTitle: title,
    seriesDescription: description,
    onSeriesPressed: () => onCoursePressed?.(milestone),
  }
  const actionCard = {
    actionCardSingle: {
      id: firstAction.id,
      title: firstAction.title,
      description: firstAction.whatDetails,
      timeToComplete: firstAction.timeToComplete,
      // The icon says whether the action is complete. On the card its title would be crossed out.
      isComplete: false,
      primaryButtonLabel: button?.label,
      onPressPrimaryButton: button?.onPress,
      onPress: showDetails,
    },
  }
  return (
    <View style={styles.row}>
      <View style={styles.iconAndLine}>
        <Icon
          name={isComplete ? 'checked' : 'unchecked'}
          accessibilityLabel={iconLabel}
          width={16}
          height={16}
        />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.cardColumn}>
        <ActionCard
          {...(actions.length > 1 ? seriesCard : actionCard)}
          stageView
          isCurrentAction={!isComplete && isReached}
          isFutureAction={!isComplete && !isReached}
          seriesType={seriesType}
          testID={TESTID_PRESSABLE}
          style={styles.card}
        />
      </View>
    </View>
  )
}
