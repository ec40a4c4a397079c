/*
 * Passes two readings to one BiomarkerInsights, the top pressure before the bottom one, so both
 * share a block in that order. It gives no goal range and no decimals, which leaves averages in
 * whole numbers.
 */
import { messages } from '@zelto/translations/messages'
import { type BiomarkerInsight, type GraphTimeframe } from '@zelto/wire/graphData'
import { BiomarkerInsights } from './BiomarkerInsights'

interface Props {
  data: { bloodPressureTop?: BiomarkerInsight; bloodPressureBottom?: BiomarkerInsight }
  graphTimeframe: GraphTimeframe
}

export const BloodPressureInsights = ({ data, graphTimeframe }: Props) => (
  <BiomarkerInsights
    data={[data.bloodPressureTop, data.bloodPressureBottom]}
    graphTimeframe={graphTimeframe}
    category="Blood Pressure"
    averages={{
      title: messages.bloodPressureAverageValuesInsightTitle,
      unit: messages.bloodPressureAverageValuesInsightUnit,
    }}
  />
)
