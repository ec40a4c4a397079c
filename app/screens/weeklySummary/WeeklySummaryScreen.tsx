import { type ScreenProps } from '@zelto/platform/navigation'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { fetchWeeklySummary } from '../../actions/weeklySummary'
import ErrorOverlay from '../../components/notices/ErrorOverlay'
import PATabLoadingOverlay from '../../components/notices/PATabLoadingOverlay'
import { useFlags } from '../../flags/useFlags'
import { useMainScreen } from '../../navigation/screenTracking'
import { useDispatch, useSelector } from '../../store/hooks'
import { getDaysOnZelto, getError, getIsLoading } from '../../store/slices/weeklySummary'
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
  const hasFailed = !!useSelector(getError)
  const isLoaded = useSelector(getDaysOnZelto) !== null
  const { canSeeInsights } = useFlags(FLAGS).flags
  useEffect(() => void dispatch(fetchWeeklySummary()), [dispatch])

  const renderContent = () => {
    if (isLoading)
      return (
        <View testID="loading-container" style={styles.screen}>
          <PATabLoadingOverlay />
        </View>
      )
    if (hasFailed)
      return (
        <ErrorOverlay
          message={messages.weeklySummaryProblem}
          onRefresh={() => void dispatch(fetchWeeklySummary())}
        />
      )
    return isLoaded && <WeeklySummary lastWeekSummary={lastWeekSummary} canSeeInsights={canSeeInsights} />
  }
  return <View style={styles.screen}>{renderContent()}</View>
}
WeeklySummaryScreen.options = { topBar: { visible: true, title: { text: messages.weeklySummary } } }

export default WeeklySummaryScreen
