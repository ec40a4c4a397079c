import { type AnalyticsClient } from '@zelto/components/context/clients'
import { logClickEvent, logViewedEvent } from '../analytics/events'

export const analyticsClient: AnalyticsClient = {
  logClickEvent,
  logViewEvent: logViewedEvent,
}
