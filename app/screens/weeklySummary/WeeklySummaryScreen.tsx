/*
 * Loads the weekly summary when the screen opens and shows a loading state, an error with a way to
 * try again, or the summary. The request's progress and error are in the store, and the screen
 * itself remembers only whether its first load has ended. `load` serves both the opening of the
 * screen and the retry.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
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

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Theme.backgroundColor } })

/** The weekly summary, which is loaded each time that the screen is opened. */
const WeeklySummaryScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  const dispatch = useDispatch()
  const isFetching = useSelector(selectIsSummaryLoading)
  const error = useSelector(selectSummaryError)
  // The store may still have the summary or the error of an earlier visit. So nothing is shown before the first load on this screen has ended.
  const [hasFirstLoadEnded, setFirstLoadEnded] = useState(false)
  // On a second visit, the first render comes before the effect that starts the request, so
  // `isFetching` can still be false beside an old summary. The local flag keeps the page loading
  // then.
  const isLoading = isFetching || !hasFirstLoadEnded
  // While loading, both this and `isLoaded` are false, and afterwards exactly one of them is true.
  const hasFailed = !isLoading && !!error
  const isLoaded = !isLoading && !error
  const { canSeeInsights } = useFlags(FLAGS).flags
  // The flag is set only when the promise fulfils, so the action must also fulfil after a failed
  // request and leave its error in the store. Otherwise the page would stay in its loading state.
  const load = useCallback(
    () => void dispatch(fetchWeeklySummary()).then(() => setFirstLoadEnded(true)),
    [dispatch],
  )
  // `load` is itself the effect, so it must return nothing: React would take a returned promise
  // for a cleanup function. The `void` in `load` ensures that.
  useEffect(load, [load])
  return (
    <View style={styles.screen}>
      <LoadedPage
        isLoading={isLoading}
        hasFailed={hasFailed}
        tryAgain={load}
        errorMessage={messages.weeklySummaryProblem}
      >
        {isLoaded && <WeeklySummary canSeeInsights={canSeeInsights} />}
      </LoadedPage>
    </View>
  )
}
WeeklySummaryScreen.options = { topBar: { visible: true, title: { text: messages.weeklySummary } } }

export default WeeklySummaryScreen
