import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerInsight, type GraphTimeframe } from '@zelto/wire/graphData'
import SpacedStack from '../../../components/layout/SpacedStack'
import { InsightBlock } from './InsightBlock'
import { parseInsight } from './parseInsight'

interface Texts {
  title: MessageDescriptor
  unit: MessageDescriptor
}

export interface BiomarkerInsightsProps {
  /** One, or those of the systolic and the diastolic pressure. */
  data: (BiomarkerInsight | undefined)[]
  graphTimeframe: GraphTimeframe
  category: string
  /** Of the averages. */
  decimals?: number
  averages: Texts
  /** Shown only for the past month. */
  readingsInGoalRange?: Texts
}

/** The insights about one kind of reading. */
export const BiomarkerInsights = ({
  data,
  decimals,
  averages,
  readingsInGoalRange: inRange,
  ...block
}: BiomarkerInsightsProps) => (
  <SpacedStack space={6}>
    <InsightBlock
      {...block}
      {...averages}
      insights={data.map(each => parseInsight(each, 'averages', { decimals }))}
    />
    {inRange && block.graphTimeframe === 'month' && (
      <InsightBlock
        {...block}
        {...inRange}
        insights={data.map(each =>
          parseInsight(each, 'percentInGoalRange', { unit: intlFormatMessage(inRange.unit) }),
        )}
      />
    )}
  </SpacedStack>
)
