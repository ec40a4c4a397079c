import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { useCallback, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchWeeklySummary } from '../../actions/weeklySummary'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { useFlags } from '../../flags/useFlags'
import { useMainScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import {
  getError as selectSummaryError,
  getIsLoading as selectIsSummaryLoading,
} from '../../store/slices/weeklySummary'
import { WeeklySummary } from './WeeklySummary'

const FLAGS = { canSeeInsights: ['process_zelto_insights', 'getBooleanFlagWithReason'] } as const

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.carbonGray200 } })

interface Props extends ScreenProps {
  /** Whether the summary shows the dates of its week. Today's banner sets this, because it announces the results of last week. */
  lastWeekSummary?: boolean
}

/** The weekly summary, which is loaded each time that the screen is opened. */
const WeeklySummaryScreen = ({ componentId, lastWeekSummary: showsDates = false }: Props) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const isLoading = useSelector(selectIsSummaryLoading)
  const error = useSelector(selectSummaryError)
  // The store may still have the summary of an earlier week. So nothing is shown before the first load on this screen has ended.
  const [hasFirstLoadEnded, setFirstLoadEnded] = useState(false)
  const statusAfterLoad = error ? 'failed' : 'loaded'
  const status = isLoading || !hasFirstLoadEnded ? 'loading' : statusAfterLoad
  const { canSeeInsights } = useFlags(FLAGS).flags
  const load = useCallback(
    () => void dispatch(fetchWeeklySummary()).then(() => setFirstLoadEnded(true)),
    [dispatch],
  )
  useEffect(load, [load])
  return (
    <View style={styles.screen}>
      <LoadedPage
        isLoading={status === 'loading'}
        hasFailed={status === 'failed'}
        tryAgain={load}
        errorMessage={messages.weeklySummaryProblem}
      >
        {status === 'loaded' && <WeeklySummary showsDates={showsDates} canSeeInsights={canSeeInsights} />}
      </LoadedPage>
    </View>
  )
}
WeeklySummaryScreen.options = { topBar: { visible: true, title: { text: messages.weeklySummary } } }

export default WeeklySummaryScreen
