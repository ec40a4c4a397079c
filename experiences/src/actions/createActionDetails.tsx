import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'
import { ActionDetails } from './ActionDetails'
import { actionProperties, detailsComponentId } from './actionEvents'
import { type SingleAction } from './SingleAction'

/**
 * The event for a press on any button of the details. Analytics reports rely on the exact name, with the space at its start,
 * although it is also sent when the details are opened on Today.
 */
const DETAILS_BUTTON_EVENT = ' From Journey'

interface Options {
  action: SingleAction
  /** All actions of the series that the action belongs to, if there is one. */
  series?: Pick<SingleAction, 'id'>[]
  /** The title of that series. */
  title?: MessageDescriptor
  /** The ids of the actions that are complete, in any series. */
  completedActions: string[]
  analyticsClient?: AnalyticsClient
  onCtaPressed?: (link: string, action: SingleAction) => void
  toggleComplete?: (id: string) => void
  closeActionDetails?: () => void
  /** Whether the details are opened in the treatment journey. */
  fromJourney?: boolean
}

/** Creates the details of an action for a host that shows them in a modal. Presses on their buttons are logged. */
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
}: Options) => {
  const isCompleted = ({ id }: Pick<SingleAction, 'id'>) => completedActions.includes(id)
  const logClick = (destination: string) =>
    analyticsClient?.logClickEvent(DETAILS_BUTTON_EVENT, {
      ...actionProperties(action),
      destination_path: destination,
    })

  const openLink =
    onCtaPressed &&
    ((link: string) => {
      logClick(link)
      onCtaPressed(link, action)
    })
  const toggle =
    toggleComplete &&
    (() => {
      logClick(detailsComponentId)
      toggleComplete(action.id)
      closeActionDetails?.()
    })

  return (
    <ActionDetails
      action={action}
      actionSeriesDetails={
        series &&
        title && {
          title,
          completedActions: series.filter(isCompleted).length,
          totalActions: series.length,
        }
      }
      // In the journey, an icon beside the card marks a completed action, and the title isn't crossed out. The details have no button
      // there that could complete the action again.
      isComplete={!fromJourney && isCompleted(action)}
      goToLink={openLink}
      toggleComplete={action.type === 'checkmark' ? toggle : undefined}
    />
  )
}
