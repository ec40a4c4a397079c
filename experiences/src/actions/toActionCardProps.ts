/*
 * Builds the properties of one action's card from the action and the list that it belongs to. The
 * handlers keep no state of their own: at each press they read the list's state and `host.current`
 * anew, so a card that was built earlier still acts on the present situation. A press is logged
 * before it is passed on to the screen or the list.
 */
import { type ActionCardProps } from './ActionCardProps'
import { actionProperties, detailsComponentId } from './actionEvents'
import { getCompletedIds, isBusy } from './cardListState'
import { createActionDetails } from './createActionDetails'
import { type CardList } from './createCardList'
import { ActionEvent, sendActionMarketingEvent } from './sendActionMarketingEvent'
import { type ActionSeries, type SingleAction } from './SingleAction'

/**
 * Returns what the card of an action shows and what its buttons do, for a card in this list. Whether the action is complete
 * isn't included, since that changes with each press.
 */
export const toActionCardProps = (
  action: SingleAction,
  series: ActionSeries | undefined,
  { host, getState, toggleComplete, showDetails }: CardList,
): Omit<ActionCardProps, 'isComplete'> => {
  const { id, ctaLink } = action
  // Adds `destination_path` only when there is a destination, so a toggle is logged without that
  // property.
  const logClick = (element: string, destination?: string) =>
    host.current.analyticsClient?.logClickEvent(element, {
      ...actionProperties(action),
      ...(destination && { destination_path: destination }),
    })

  const openDetails = () => {
    // Comes before the logging, so a press while the list is busy leaves neither a click nor a
    // `VIEWED` event.
    if (isBusy(getState())) return
    const { analyticsClient, goToLink, closeActionDetails } = host.current
    logClick('Open Action Card Details', detailsComponentId)
    sendActionMarketingEvent(host.current, ActionEvent.Viewed, action)
    // The completed ids are those at the moment of opening. `toggleComplete` is the list's own
    // function here, so calling it from the details skips the log entry in `toggle`.
    const details = createActionDetails({
      action,
      series: series?.actions,
      title: series?.title,
      completedActions: getCompletedIds(getState()),
      analyticsClient,
      onCtaPressed: goToLink,
      toggleComplete,
      closeActionDetails,
    })
    showDetails(details, id)
  }
  const openLink = (link: string) => {
    logClick('Action Card Primary Button', link)
    host.current.goToLink?.(link, action)
  }
  const toggle = () => {
    logClick('Action Card Toggle Complete')
    toggleComplete(id)
  }

  return {
    id,
    backendId: action.backendId,
    title: action.title,
    description: action.whatDetails,
    timeToComplete: action.timeToComplete,
    calloutText: action.calloutText,
    primaryButtonLabel: action.ctaLabel,
    onPressPrimaryButton: ctaLink ? () => openLink(ctaLink) : undefined,
    // A questionnaire is completed by its answers, not by a button.
    toggleComplete: action.type === 'checkmark' ? toggle : undefined,
    disableManualCompletion: action.disableManualCompletion,
    onPress: openDetails,
  }
}
