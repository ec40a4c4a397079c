/*
 * Builds the insight components for each kind of reading from fixed settings, so that a caller
 * passes only data and a timeframe. The kinds with a single reading come from one factory, and
 * blood pressure is written out because it combines two. Data may be absent: the undefined entry
 * is parsed as a locked insight, and the block asks for readings instead of failing.
 */
import { messages } from '@zelto/translations/messages'
import { type BiomarkerInsight, type GraphTimeframe } from '@zelto/wire/graphData'
import { BiomarkerInsights, type BiomarkerInsightsProps } from './BiomarkerInsights'

interface Props<Data> {
  data?: Data
  graphTimeframe: GraphTimeframe
}

/**
 * Returns a component that keeps the given settings. Call it at module level, as below: a call
 * during rendering would create a new component type each time, and React would unmount and mount
 * the block again.
 */
const insightsOf = (kind: Omit<BiomarkerInsightsProps, 'data' | 'graphTimeframe'>) =>
  function ReadingInsights({ data, graphTimeframe }: Props<BiomarkerInsight>) {
    return <BiomarkerInsights {...kind} data={[data]} graphTimeframe={graphTimeframe} />
  }

export const FastingGlucoseInsights = insightsOf({
  category: 'Fasting Glucose',
  averages: {
    title: messages.fastingGlucoseAverageValuesInsightTitle,
    unit: messages.fastingGlucoseAverageValuesInsightUnit,
  },
  readingsInGoalRange: {
    title: messages.fastingGlucoseReadingsInGoalRangeInsightTitle,
    unit: messages.fastingGlucoseReadingsInGoalRangeInsightUnit,
  },
})

export const NonFastingGlucoseInsights = insightsOf({
  category: 'Non-fasting Glucose',
  averages: {
    title: messages.nonFastingGlucoseAverageValuesInsightTitle,
    unit: messages.nonFastingGlucoseAverageValuesInsightUnit,
  },
  readingsInGoalRange: {
    title: messages.nonFastingGlucoseReadingsInGoalRangeInsightTitle,
    unit: messages.nonFastingGlucoseReadingsInGoalRangeInsightUnit,
  },
})

/**
 * The decimal is for the averages only; the percentage in the goal range is parsed without it.
 */
export const KetoneInsights = insightsOf({
  category: 'Ketone',
  decimals: 1,
  averages: {
    title: messages.ketoneAverageValuesInsightTitle,
    unit: messages.ketoneAverageValuesInsightUnit,
  },
  readingsInGoalRange: {
    title: messages.ketoneReadingsInGoalRangeInsightTitle,
    unit: messages.ketoneReadingsInGoalRangeInsightUnit,
  },
})

export const WeightInsights = insightsOf({
  category: 'Weight',
  decimals: 1,
  averages: { title: messages.weightInsightTitle, unit: messages.weightInsightUnit },
})

/**
 * Both entries are passed even when one is undefined. The list then still has two insights, so the
 * block locks rather than showing one pressure alone.
 */
export const BloodPressureInsights = ({
  data,
  graphTimeframe,
}: Props<{ bloodPressureTop?: BiomarkerInsight; bloodPressureBottom?: BiomarkerInsight }>) => (
  <BiomarkerInsights
    data={[data?.bloodPressureTop, data?.bloodPressureBottom]}
    graphTimeframe={graphTimeframe}
    category="Blood Pressure"
    averages={{
      title: messages.bloodPressureAverageValuesInsightTitle,
      unit: messages.bloodPressureAverageValuesInsightUnit,
    }}
  />
)
