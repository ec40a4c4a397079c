import { type AnalyticsClient } from '@zelto/components/context/clients'
import { type MessageDescriptor } from '@zelto/translations/message'

/** The name of the cards in analytics events. */
export const componentId = 'action_card'
/** The same for the details of an action. */
export const detailsComponentId = 'action_card'

interface Shown {
  id: string
  backendId?: string
  title: MessageDescriptor
}

/** What each event of a card says of its action. */
export const actionProperties = ({ id, backendId, title }: Shown) => ({
  screen_name: componentId,
  screen_path: componentId,
  action_id: backendId,
  content_id: id,
  action_title: title.defaultMessage,
})

export const logActionCardViewed = (client: AnalyticsClient | undefined, action: Shown) =>
  client?.logViewEvent('Action Card Viewed', actionProperties(action))
