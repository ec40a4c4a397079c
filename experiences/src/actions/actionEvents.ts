import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'

/** The name of the action cards in analytics events. */
export const componentId = 'action_card'
/** The name of an action's details in analytics events. Reports know them by the same name as the cards. */
export const detailsComponentId = 'action_card'

interface LoggedAction {
  id: string
  backendId?: string
  title: MessageDescriptor
}

/** The properties that describe an action in all analytics events about it. */
export const actionProperties = ({ id, backendId, title }: LoggedAction) => ({
  screen_name: componentId,
  screen_path: componentId,
  action_id: backendId,
  content_id: id,
  action_title: title.defaultMessage,
})

export const logActionCardViewed = (client: AnalyticsClient | undefined, action: LoggedAction) =>
  client?.logViewEvent('Action Card Viewed', actionProperties(action))
