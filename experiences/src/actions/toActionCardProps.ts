import { type ActionCardProps } from './ActionCardContent'
import { actionProperties, detailsComponentId } from './actionEvents'
import { completedIds, isBusy } from './cardListState'
import { createActionDetails } from './createActionDetails'
import { type CardList } from './createCardList'
import { ActionEvent, sendActionMarketingEvent } from './sendActionMarketingEvent'
import { type ActionSeries, type SingleAction } from './SingleAction'

/** What the card of an action shows and does, but for whether it is complete. */
export const toActionCardProps = (
  action: SingleAction,
  series: ActionSeries | undefined,
  { surroundings, getState, toggleComplete, showDetails }: CardList,
): Omit<ActionCardProps, 'isComplete'> => {
  const { id, backendId, title, whatDetails, timeToComplete, ctaLabel, ctaLink, calloutText } = action
  const logClick = (element: string, destination?: string) =>
    surroundings.current.analyticsClient?.logClickEvent(element, {
      ...actionProperties(action),
      ...(destination && { destination_path: destination }),
    })
  const openDetails = () => {
    if (isBusy(getState())) return
    const { analyticsClient, goToLink, closeActionDetails } = surroundings.current
    logClick('Open Action Card Details', detailsComponentId)
    sendActionMarketingEvent(surroundings.current, ActionEvent.Viewed, action)
    const details = createActionDetails({
      action,
      series: series?.actions,
      title: series?.title,
      completedActions: completedIds(getState()),
      analyticsClient,
      onCtaPressed: goToLink,
      toggleComplete,
      closeActionDetails,
    })
    showDetails(details, id)
  }
  return {
    id,
    backendId,
    title,
    description: whatDetails,
    timeToComplete,
    primaryButtonLabel: ctaLabel,
    calloutText,
    disableManualCompletion: action.disableManualCompletion,
    onPress: openDetails,
    toggleComplete:
      action.type === 'checkmark'
        ? () => {
            logClick('Action Card Toggle Complete')
            toggleComplete(id)
          }
        : undefined,
    onPressPrimaryButton: ctaLink
      ? () => {
          logClick('Action Card Primary Button', ctaLink)
          surroundings.current.goToLink?.(ctaLink, action)
        }
      : undefined,
  }
}
