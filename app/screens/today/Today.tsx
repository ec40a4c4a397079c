import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { RefreshControl, ScrollView, StyleSheet } from 'react-native'
import { fetchGoal } from '../../actions/goal'
import { fetchTasks } from '../../actions/tasks'
import {
  endCurrentTransaction,
  LoginRegExp,
  startTransaction,
  TracingTransactionNames,
} from '../../analytics/tracing'
import { FETCH_TIMEOUT_MS } from '../../api/request'
import { ScreenWidth } from '../../components/layout/ScreenWidth'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectCurrentPlanDefinitionName } from '../../store/slices/user'
import { CircleBackground } from './CircleBackground'
import { sectionsOf } from './sections'
import { type TodayFlags, useTodayFlags } from './useTodayFlags'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { alignItems: 'center' },
  column: { gap: Space[7], paddingTop: Space[7] },
})

/** The page is shown together, at the latest after this time. */
const LONGEST_WAIT_MS = FETCH_TIMEOUT_MS + 1000

/** Whether all awaited sections have reported. Once loaded, the page stays so. */
const usePageLoaded = (awaited: string[], areFlagsRead: boolean) => {
  const [reported, report] = useReducer((names: string[], name: string) => [...names, name], [])
  const [isLoaded, setLoaded] = useState(false)
  if (!isLoaded && areFlagsRead && awaited.every(name => reported.includes(name))) setLoaded(true)
  useEffect(() => {
    if (isLoaded) return
    const timer = setTimeout(() => setLoaded(true), LONGEST_WAIT_MS)
    return () => clearTimeout(timer)
  }, [isLoaded])
  return { isLoaded, report }
}

/** Has all sections load again: when the page is pulled down, and each time that the app comes back to the foreground. */
const useRefresh = ({ isPhasesDisabled }: TodayFlags) => {
  const dispatch = useDispatch()
  const [lastRefreshedAt, setLastRefreshedAt] = useState(Date.now)
  const [runningRefreshes, setRunningRefreshes] = useState(0)
  const refresh = async () => {
    setRunningRefreshes(count => count + 1)
    setLastRefreshedAt(Date.now())
    const transaction = startTransaction({ name: TracingTransactionNames.today })
    if (!isPhasesDisabled) await Promise.all([dispatch(fetchGoal()), dispatch(fetchTasks())])
    transaction.finish()
    setRunningRefreshes(count => count - 1)
  }

  const isForegrounded = useSelector(selectIsAppForegrounded)
  const wasForegrounded = useRef(isForegrounded)
  const comeBack = useEffectEvent(refresh)
  useEffect(() => {
    if (isForegrounded && !wasForegrounded.current) void comeBack()
    wasForegrounded.current = isForegrounded
  }, [isForegrounded])
  return { lastRefreshedAt, isRefreshing: runningRefreshes > 0, refresh }
}

/** The patient's day, section by section. */
export const Today = () => {
  const { flags, areRead } = useTodayFlags()
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const sections = sectionsOf({ ...flags, plan })
  const awaited = sections.filter(({ loads }) => loads).map(({ name }) => name)
  const { isLoaded, report } = usePageLoaded(awaited, areRead)
  const { lastRefreshedAt, isRefreshing, refresh } = useRefresh(flags)
  useEffect(() => endCurrentTransaction(LoginRegExp), [])
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => void refresh()} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <ScreenWidth style={styles.column}>
        <CircleBackground />
        {sections.map(({ name, Section }) => (
          <Section
            key={name}
            allLoaded={isLoaded}
            lastRefreshedAt={lastRefreshedAt}
            doneLoading={() => report(name)}
          />
        ))}
      </ScreenWidth>
    </ScrollView>
  )
}
