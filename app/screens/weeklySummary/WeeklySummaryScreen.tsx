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
import { getError, getIsLoading } from '../../store/slices/weeklySummary'
import { WeeklySummary } from './WeeklySummary'

const FLAGS = { canSeeInsights: ['process_zelto_insights', 'getBooleanFlagWithReason'] } as const

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.carbonGray200 } })

interface Props extends ScreenProps {
  lastWeekSummary?: boolean
}

/** Loads the summary each time that it is opened. */
const WeeklySummaryScreen = ({ componentId, lastWeekSummary = false }: Props) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const isLoading = useSelector(getIsLoading)
  const error = useSelector(getError)
  const [hasLoaded, setLoaded] = useState(false)
  const hasFailed = !isLoading && !!error
  // The summary of an earlier visit may be that of the week before.
  const isLoaded = hasLoaded && !isLoading && !hasFailed
  const { canSeeInsights } = useFlags(FLAGS).flags
  const load = useCallback(() => void dispatch(fetchWeeklySummary()).then(() => setLoaded(true)), [dispatch])
  useEffect(load, [load])
  return (
    <View style={styles.screen}>
      <LoadedPage
        isLoading={isLoading}
        hasFailed={hasFailed}
        tryAgain={load}
        errorMessage={messages.weeklySummaryProblem}
      >
        {isLoaded && <WeeklySummary lastWeekSummary={lastWeekSummary} canSeeInsights={canSeeInsights} />}
      </LoadedPage>
    </View>
  )
}
WeeklySummaryScreen.options = { topBar: { visible: true, title: { text: messages.weeklySummary } } }

export default WeeklySummaryScreen
