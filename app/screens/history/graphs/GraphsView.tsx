import { Card } from '@zelto/components/cards/Card'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { memo, type ReactNode, startTransition, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import SpacedStack from '../../../components/layout/SpacedStack'
import { FetchingStatus } from '../../../store/fetchingStatus'
import { useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { Graph } from './Graph'
import { type DatedSeries } from './graphDomain'
import { GraphHeader } from './GraphHeader'
import { GRAPHS } from './graphs'
import { useGraphDomain } from './useGraphDomain'

const styles = StyleSheet.create({
  card: { marginHorizontal: Sizes.GUTTER_SIZE_LARGE, paddingVertical: Sizes.GUTTER_SIZE_LARGE },
  insights: { marginTop: Space[5] },
})

/** Two graphs fill a phone's screen. The others are drawn later, because all graphs together take three times as long. */
const FIRST_GRAPHS = 2

/** Renders its children later, when everything else is on screen. */
const DeferredRender = ({ children }: { children: ReactNode }) => {
  const [isRendered, setRendered] = useState(false)
  useEffect(() => startTransition(() => setRendered(true)), [])
  return isRendered && children
}

interface Props {
  graphData: DatedSeries
  graphTimeframe: GraphTimeframe
  graphDataFetchStatus: FetchingStatus
  /** Called with false while a finger selects dates in a graph, because the page must not scroll meanwhile. */
  setScrollIsEnabled: (isEnabled: boolean) => void
}

/** The graphs of a timeframe, each on a card with its insights. */
export const GraphsView = memo(
  ({ graphData, graphTimeframe, graphDataFetchStatus, setScrollIsEnabled }: Props) => {
    const plan = useSelector(selectCurrentPlanDefinitionName)
    const domain = useGraphDomain(graphTimeframe, graphData)
    const graphs = GRAPHS.filter(({ isOnlyForReversal }) => !isOnlyForReversal || isOnReversal(plan)).map(
      graph => (
        <Card key={graph.title.id} style={styles.card}>
          <GraphHeader title={graph.title} unit={graph.unit} />
          <Graph
            graph={graph}
            data={graphData}
            timeframe={graphTimeframe}
            domain={domain}
            isUpToDate={graphDataFetchStatus === FetchingStatus.LOADED}
            onHold={isHeld => setScrollIsEnabled(!isHeld)}
          />
          {graph.insights && (
            <View style={styles.insights}>{graph.insights(graphData.insights, graphTimeframe)}</View>
          )}
        </Card>
      ),
    )
    return (
      <SpacedStack space={5}>
        {graphs.slice(0, FIRST_GRAPHS)}
        <DeferredRender>
          <SpacedStack space={5}>{graphs.slice(FIRST_GRAPHS)}</SpacedStack>
        </DeferredRender>
      </SpacedStack>
    )
  },
)
