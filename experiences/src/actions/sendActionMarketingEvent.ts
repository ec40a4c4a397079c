import { type SharedValues } from '@zelto/components/context/clients'
import { actionContentIds } from '../contentIds'
import { sendMarketingEvents } from '../sendMarketingEvents'
import { type SingleAction } from './SingleAction'

export enum ActionEvent {
  Viewed = 'VIEWED',
  Started = 'STARTED',
  Completed = 'COMPLETED',
  Skipped = 'SKIPPED',
}

/** The short names of the enrollment's actions in marketing events, by slug. */
const EVENT_KEYS: Record<string, string> = {
  'add-your-insurance-information': 'EE',
  'complete-health-info': 'HH',
  'connect-with-an-enrollment-advisor': 'IC',
  'meet-with-a-zelto-provider': 'HP',
  'start-your-labwork': 'LABS',
}

/** The same short names by content id. Each environment of the back end has its own content ids. */
export const CONTENT_ID_TO_BRAZE_EVENT_KEY = new Map(
  Object.values(actionContentIds)
    .flatMap(Object.entries<string>)
    .map(([slug, contentId]) => [contentId, EVENT_KEYS[slug]]),
)

/** Tells the marketing service what the patient did with an action of the enrollment. Nothing is sent for other actions. */
export const sendActionMarketingEvent = (
  { client, zeltoId }: Partial<SharedValues>,
  verb: ActionEvent,
  { contentId }: SingleAction,
  extra?: object,
) => {
  const key = CONTENT_ID_TO_BRAZE_EVENT_KEY.get(contentId)
  if (!key || !client || !zeltoId) return
  sendMarketingEvents(client, zeltoId, {
    events: [{ name: `ACTION_${verb}_${key}`, time: new Date().toISOString() }],
    ...extra,
  })
}
