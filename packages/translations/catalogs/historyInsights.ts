import { catalog } from '../catalog'

// Shown in English in both languages.
export const historyInsights = catalog({
  ketoneAverageValuesInsightTitle: ['Average Values', ''],
  ketoneAverageValuesInsightUnit: ['mmol/L', ''],
  ketoneReadingsInGoalRangeInsightTitle: ['Readings In Nutritional Ketosis', ''],
  ketoneReadingsInGoalRangeInsightUnit: ['%', ''],
  weightInsightTitle: ['Weight', ''],
  weightInsightUnit: ['lbs', ''],
  fastingGlucoseAverageValuesInsightTitle: ['Average Values', ''],
  fastingGlucoseAverageValuesInsightUnit: ['mg/dl', ''],
  fastingGlucoseReadingsInGoalRangeInsightTitle: ['Readings In Goal Range', ''],
  fastingGlucoseReadingsInGoalRangeInsightUnit: ['%', ''],
  nonFastingGlucoseAverageValuesInsightTitle: ['Average Values', ''],
  nonFastingGlucoseAverageValuesInsightUnit: ['mg/dl', ''],
  nonFastingGlucoseReadingsInGoalRangeInsightTitle: ['Readings In Goal Range', ''],
  nonFastingGlucoseReadingsInGoalRangeInsightUnit: ['%', ''],
  bloodPressureAverageValuesInsightTitle: ['Average Values', ''],
  bloodPressureAverageValuesInsightUnit: ['mm Hg', ''],
  lockedInsightMissingBaseline: [
    'No {category} readings in first 7 days of this time period. Check back in a day or two to see if trends are available.',
    '',
  ],
  lockedInsightMissingCurrent: ['No {category} readings in last 7 days. Log a reading to unlock trends.', ''],
  insightHelperTextAtStart: ['AT START', ''],
  insightHelperTextLast7D: ['LAST 7D', ''],
  insightHelperTextLast7DAllTime: ['LAST 7D AVG', ''],
})
