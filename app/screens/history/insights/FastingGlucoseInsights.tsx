/*
 * Shows fasting glucose as a single reading, wrapped in an array because BiomarkerInsights takes a
 * list. Averages are rounded to whole numbers, and the goal range texts add a second block when
 * the timeframe is 'month'.
 */
import { messages } from '@zelto/translations/messages'
import { BiomarkerInsights, type InsightsProps } from './BiomarkerInsights'

export const FastingGlucoseInsights = ({ data, graphTimeframe }: InsightsProps) => (
  <BiomarkerInsights
    data={[data]}
    graphTimeframe={graphTimeframe}
    category="Fasting Glucose"
    averages={{
      title: messages.fastingGlucoseAverageValuesInsightTitle,
      unit: messages.fastingGlucoseAverageValuesInsightUnit,
    }}
    readingsInGoalRange={{
      title: messages.fastingGlucoseReadingsInGoalRangeInsightTitle,
      unit: messages.fastingGlucoseReadingsInGoalRangeInsightUnit,
    }}
  />
)
