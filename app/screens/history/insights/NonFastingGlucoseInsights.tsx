/*
 * Shows non-fasting glucose as a single reading, with a category and texts separate from those of
 * fasting glucose. Averages are whole numbers, and the percentage in the goal range is added when
 * the timeframe is 'month'.
 */
import { messages } from '@zelto/translations/messages'
import { BiomarkerInsights, type InsightsProps } from './BiomarkerInsights'

export const NonFastingGlucoseInsights = ({ data, graphTimeframe }: InsightsProps) => (
  <BiomarkerInsights
    data={[data]}
    graphTimeframe={graphTimeframe}
    category="Non-fasting Glucose"
    averages={{
      title: messages.nonFastingGlucoseAverageValuesInsightTitle,
      unit: messages.nonFastingGlucoseAverageValuesInsightUnit,
    }}
    readingsInGoalRange={{
      title: messages.nonFastingGlucoseReadingsInGoalRangeInsightTitle,
      unit: messages.nonFastingGlucoseReadingsInGoalRangeInsightUnit,
    }}
  />
)
