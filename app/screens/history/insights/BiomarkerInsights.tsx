import { type MessageDescriptor } from '@zelto/translations/message'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type BiomarkerInsight, type GraphTimeframe } from '@zelto/wire/graphData'
import SpacedStack from '../../../components/layout/SpacedStack'
import { InsightBlock } from './InsightBlock'
import { parseInsight } from './parseInsight'

export interface InsightsProps {
  data?: BiomarkerInsight
  graphTimeframe: GraphTimeframe
}

interface Texts {
  title: MessageDescriptor
  unit: MessageDescriptor
}

interface Props extends Omit<InsightsProps, 'data'> {
  /** One, or those of the systolic and the diastolic pressure. */
  data: (BiomarkerInsight | undefined)[]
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
}: Props) => (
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
