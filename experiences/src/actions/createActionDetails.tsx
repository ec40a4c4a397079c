import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { ActionDetails } from './ActionDetails'
import { actionProperties, detailsComponentId } from './actionEvents'
import { type SingleAction } from './SingleAction'

interface Arguments {
  action: SingleAction
  /** The actions of its series, and the title of that. */
  series?: Pick<SingleAction, 'id'>[]
  title?: MessageDescriptor
  /** The ids of the complete ones. */
  completedActions: string[]
  analyticsClient?: AnalyticsClient
  onCtaPressed?: (link: string, action: SingleAction) => void
  toggleComplete?: (id: string) => void
  closeActionDetails?: () => void
  /** Opened in the treatment journey, where nothing is completed. */
  fromJourney?: boolean
}

/** The details of an action, with analytics events for their buttons. */
export const createActionDetails = ({
  action,
  series,
  title,
  completedActions,
  analyticsClient,
  onCtaPressed,
  toggleComplete,
  closeActionDetails,
  fromJourney = false,
}: Arguments) => {
  const isDone = ({ id }: Pick<SingleAction, 'id'>) => completedActions.includes(id)
  const logClick = (destination: string) =>
    // The blank at the start is a part of the event's name.
    analyticsClient?.logClickEvent(' From Journey', {
      ...actionProperties(action),
      destination_path: destination,
    })
  return (
    <ActionDetails
      action={action}
      actionSeriesDetails={
        series &&
        title && { title, completedActions: series.filter(isDone).length, totalActions: series.length }
      }
      isComplete={!fromJourney && isDone(action)}
      goToLink={
        onCtaPressed &&
        (link => {
          logClick(link)
          onCtaPressed(link, action)
        })
      }
      toggleComplete={
        action.type === 'checkmark' && toggleComplete
          ? () => {
              logClick(detailsComponentId)
              toggleComplete(action.id)
              closeActionDetails?.()
            }
          : undefined
      }
    />
  )
}
