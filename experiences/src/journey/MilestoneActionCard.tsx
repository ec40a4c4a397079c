import { ZeltoContextComponents } from '@zelto/components/context/ZeltoContext'
import { type ComponentProps, useContext } from 'react'
import { ActionCard } from '../actions/ActionCard'
import { createActionDetails } from '../actions/createActionDetails'
import { type SingleAction } from '../actions/SingleAction'
import { getMilestoneButton } from './getMilestoneButton'
import { type MilestoneCardProps } from './MilestoneCard'

interface Props extends Pick<MilestoneCardProps, 'course' | 'links'> {
  action: SingleAction
  /** Says where the card stands in the journey. */
  cardProps: Omit<ComponentProps<typeof ActionCard>, 'actionCardSingle' | 'actionCardSeries'>
}

/** The card of a single action in the treatment journey. A press on its texts shows the action's details. */
export const MilestoneActionCard = ({ action, course, links, cardProps }: Props) => {
  const { analyticsClient } = useContext(ZeltoContextComponents)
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
      {...cardProps}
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
