/*
 * Shows ketones as a single reading. The one decimal applies to the averages only, so 1.26 appears
 * as 1.3, while the percentage in the goal range, shown for the month, stays a whole number.
 */
import { messages } from '@zelto/translations/messages'
import { BiomarkerInsights, type InsightsProps } from './BiomarkerInsights'

export const KetoneInsights = ({ data, graphTimeframe }: InsightsProps) => (
  <BiomarkerInsights
    data={[data]}
    graphTimeframe={graphTimeframe}
    category="Ketone"
    decimals={1}
    averages={{
      title: messages.ketoneAverageValuesInsightTitle,
      unit: messages.ketoneAverageValuesInsightUnit,
    }}
    readingsInGoalRange={{
      title: messages.ketoneReadingsInGoalRangeInsightTitle,
      unit: messages.ketoneReadingsInGoalRangeInsightUnit,
    }}
  />
)
