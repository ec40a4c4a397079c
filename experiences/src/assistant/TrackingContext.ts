import { type AnalyticsClient } from '@zelto/components/context/clients'

/** The analytics client, and the properties that all events about the assistant's results have. */
export interface TrackingContext {
  analyticsClient: AnalyticsClient
  /** The tab of the app from which the assistant was opened. */
  activeTab: string
  queryText: string
  resultId?: string
  /** The id of the selected tab above the results, such as "recipesTab". */
  tabNavFilter: string
}
