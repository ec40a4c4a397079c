import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { memo, useDeferredValue } from 'react'
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectGraphLoad } from '../../store/slices/graphData'
import { selectDaysOnZelto } from '../../store/slices/user'
import { getAllTimeGraphData, getPastMonthGraphData } from './graphs/datedSeries'
import { GraphsTimeframeLabel } from './graphs/GraphsTimeframeLabel'
import { GraphsView } from './graphs/GraphsView'
import { loadSegment } from './loadSegment'

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { alignItems: 'center', paddingVertical: Space[6] },
})

const GRAPH_DATA = { all: getAllTimeGraphData, month: getPastMonthGraphData }

interface Props {
  timeframe: GraphTimeframe
  isScrollEnabled: boolean
  setScrollIsEnabled: (isEnabled: boolean) => void
}

/** The graphs over all time or of the past month. */
export const GraphPage = memo(({ timeframe, isScrollEnabled, setScrollIsEnabled }: Props) => {
  const dispatch = useDispatch()
  const status = useSelector(state => selectGraphLoad(state, timeframe).status)
  const daysOnZelto = useSelector(selectDaysOnZelto)
  // To draw all graphs takes a while. It must not hold up the page on show, which is another one at first.
  const graphData = useDeferredValue(useSelector(GRAPH_DATA[timeframe]), undefined)
  if (!graphData || (!graphData.weight && status !== FetchingStatus.ERROR))
    return (
      <View style={styles.page}>
        <PATabLoadingOverlay />
      </View>
    )
  return (
    <ScrollView
      scrollEnabled={isScrollEnabled}
      refreshControl={
        <RefreshControl
          refreshing={false}
          onRefresh={() => void dispatch(loadSegment(timeframe))}
          tintColor={Colors.calciumBlue500}
        />
      }
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ScreenWidth>
        <GraphsTimeframeLabel graphTimeframe={timeframe} graphData={graphData} daysOnZelto={daysOnZelto} />
        <GraphsView
          graphData={graphData}
          graphTimeframe={timeframe}
          graphDataFetchStatus={status}
          setScrollIsEnabled={setScrollIsEnabled}
        />
      </ScreenWidth>
    </ScrollView>
  )
})
