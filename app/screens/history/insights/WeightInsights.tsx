/*
 * Shows weight averages with one decimal. Without texts for a goal range, no percentage block
 * appears, even for the month.
 */
import { messages } from '@zelto/translations/messages'
import { BiomarkerInsights, type InsightsProps } from './BiomarkerInsights'

export const WeightInsights = ({ data, graphTimeframe }: InsightsProps) => (
  <BiomarkerInsights
    data={[data]}
    graphTimeframe={graphTimeframe}
    category="Weight"
    decimals={1}
    averages={{ title: messages.weightInsightTitle, unit: messages.weightInsightUnit }}
  />
)
