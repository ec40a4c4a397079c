import { useState } from 'react'
import { fetchGoal } from '../../actions/goalActions'
import { getUserProfile } from '../../actions/profile/getUserProfile'
import { fetchTasks } from '../../actions/taskActions'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { useDispatch } from '../../store/hooks'
import { useComeback } from './useComeback'
import { type TodayFlags } from './useTodayFlags'

/** When the page was last refreshed, and the sections that were refreshed alone since then. */
export type RefreshTimes = { page: number } & Partial<Record<string, number>>

/** Has all sections load again: when the page is pulled down, and each time that the app comes back to the foreground. */
export const useRefresh = ({ isPhasesDisabled }: TodayFlags) => {
  const dispatch = useDispatch()
  const [refreshedAt, setRefreshedAt] = useState<RefreshTimes>(() => ({ page: Date.now() }))
  const [refreshSection] = useState(
    () => (name: string) => setRefreshedAt(times => ({ ...times, [name]: Date.now() })),
  )
  const [runningRefreshes, setRunningRefreshes] = useState(0)
  const handleRefresh = async () => {
    setRunningRefreshes(count => count + 1)
    setRefreshedAt({ page: Date.now() })
    // If another device has changed the language, the sections come in the new one.
    void dispatch(getUserProfile(false, true))
    const transaction = startTransaction({ name: TracingTransactionNames.today })
    if (!isPhasesDisabled) await Promise.all([dispatch(fetchGoal()), dispatch(fetchTasks())])
    transaction.finish()
    setRunningRefreshes(count => count - 1)
  }
  useComeback(() => void handleRefresh())
  return { refreshedAt, refreshSection, isRefreshing: runningRefreshes > 0, handleRefresh }
}
