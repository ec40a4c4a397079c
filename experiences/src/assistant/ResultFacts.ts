import { type AnalyticsClient } from '@zelto/components/context/clients'

/** What the events about results tell. */
export interface ResultFacts {
  analyticsClient: AnalyticsClient
  /** Where the assistant was opened. */
  activeTab: string
  queryText: string
  resultId?: string
  /** The tab of the results. */
  tabNavFilter: string
}
