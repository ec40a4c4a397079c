import { Space } from '@zelto/theme/space'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import SpacedStack from '../../../components/layout/SpacedStack'
import { FetchingStatus } from '../../../store/fetchingStatus'
import { useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import { Graph } from './Graph'
import { type DatedSeries, determineGraphDomain } from './graphDomain'
import { GraphHeader } from './GraphHeader'
import { GRAPHS } from './graphs'

const styles = StyleSheet.create({
  insights: { marginTop: Space[5] },
})

interface Props {
  graphData: DatedSeries
  graphTimeframe: GraphTimeframe
  graphDataFetchStatus: FetchingStatus
  /** The page must not scroll while a finger rests on a graph. */
  setScrollIsEnabled: (isEnabled: boolean) => void
}

/** The graphs of a timeframe, each with its insights. */
export const GraphsView = memo(
  ({ graphData, graphTimeframe, graphDataFetchStatus, setScrollIsEnabled }: Props) => {
    const plan = useSelector(selectCurrentPlanDefinitionName)
    const { x: domain } = determineGraphDomain(graphTimeframe, graphData)
    const isFetching = [FetchingStatus.IDLE, FetchingStatus.LOADING].includes(graphDataFetchStatus)
    return (
      <SpacedStack space={6}>
        {GRAPHS.filter(({ isOnlyForReversal }) => !isOnlyForReversal || isOnReversal(plan)).map(graph => (
          <View key={graph.title.id}>
            <GraphHeader title={graph.title} unit={graph.unit} />
            <Graph
              graph={graph}
              data={graphData}
              timeframe={graphTimeframe}
              domain={domain}
              isFetching={isFetching}
              onHold={isHeld => setScrollIsEnabled(!isHeld)}
            />
            {graph.insights && (
              <View style={styles.insights}>{graph.insights(graphData.insights, graphTimeframe)}</View>
            )}
          </View>
        ))}
      </SpacedStack>
    )
  },
)
