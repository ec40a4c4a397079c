import { Callout } from '@zelto/components/notices/Callout'
import { Colors } from '@zelto/theme/colors'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useToday } from '@zelto/ui-kit/hooks/useToday'
import { type GraphTimeframe } from '@zelto/wire/graphData'
import { memo, useDeferredValue } from 'react'
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'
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
  content: { alignItems: 'center', gap: Space[6], paddingVertical: Space[6] },
})

const GRAPH_DATA = { all: getAllTimeGraphData, month: getPastMonthGraphData }

interface Props {
  timeframe: GraphTimeframe
  isScrollEnabled: boolean
  setScrollIsEnabled: (isEnabled: boolean) => void
}

/** The graphs of all time, or of the past month. */
export const GraphPage = memo(({ timeframe, isScrollEnabled, setScrollIsEnabled }: Props) => {
  const dispatch = useDispatch()
  const status = useSelector(state => selectGraphLoad(state, timeframe).status)
  const lastFetch = useSelector(state => selectGraphLoad(state, timeframe).lastFetch)
  const daysOnZelto = useSelector(selectDaysOnZelto)
  // Renders the page again in another time zone. The new function below then makes `useSelector` ask for the dates again, although
  // the store hasn't changed.
  useToday()
  // Drawing the graphs takes a while. Deferred, it doesn't block the page that the person sees, which is another one at first.
  const graphData = useDeferredValue(
    useSelector(state => GRAPH_DATA[timeframe](state)),
    undefined,
  )
  // Before the first load, all series are null. After it, those without any reading are empty lists.
  const hasLoadedData = !!graphData && Object.values(graphData).some(Array.isArray)
  const reload = () => void dispatch(loadSegment(timeframe))
  if (!hasLoadedData && status !== FetchingStatus.ERROR)
    return (
      <View style={styles.page}>
        <PATabLoadingOverlay />
      </View>
    )
  // The graphs of an earlier load stay visible when a later one fails. The store then has no time of the last load (0) until another one
  // succeeds, so the notice above the graphs stays while the person tries again.
  const hasReloadFailed = lastFetch === 0
  return (
    <ScrollView
      scrollEnabled={isScrollEnabled}
      refreshControl={
        <RefreshControl refreshing={false} onRefresh={reload} tintColor={Colors.calciumBlue500} />
      }
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {(!hasLoadedData || hasReloadFailed) && (
        <ContentColumn fills={false}>
          <Callout
            title={messages.graphDataNotLoaded}
            primaryActionProps={{
              labelMessage: messages.tryAgain,
              loading: status === FetchingStatus.LOADING,
              onPress: reload,
            }}
          />
        </ContentColumn>
      )}
      {hasLoadedData && (
        <ScreenWidth>
          <GraphsTimeframeLabel graphTimeframe={timeframe} graphData={graphData} daysOnZelto={daysOnZelto} />
          <GraphsView
            graphData={graphData}
            graphTimeframe={timeframe}
            graphDataFetchStatus={status}
            setScrollIsEnabled={setScrollIsEnabled}
          />
        </ScreenWidth>
      )}
    </ScrollView>
  )
})
