import { useCallback, useState } from 'react'
import { fetchGoal } from '../../actions/goalActions'
import { getUserProfile } from '../../actions/profile/getUserProfile'
import { fetchTasks } from '../../actions/taskActions'
import { startTransaction, TracingTransactionNames } from '../../analytics/tracing'
import { useDispatch } from '../../store/hooks'
import { useComeback } from './useComeback'
import { type TodayFlags } from './useTodayFlags'

/**
 * The time of the last refresh of the whole page, and under the name of a section that of its own refresh, if there was one
 * since.
 */
export type RefreshTimes = { page: number } & Partial<Record<string, number>>

/**
 * Refreshes Today: when the patient pulls the page down (`handleRefresh`), and each time that the app returns to the foreground.
 * The sections load again because `refreshedAt` changes. `refreshSection` does so for one of them.
 */
export const useRefresh = ({ isPhasesDisabled }: TodayFlags) => {
  const dispatch = useDispatch()
  const [refreshedAt, setRefreshedAt] = useState<RefreshTimes>(() => ({ page: Date.now() }))
  const refreshSection = useCallback(
    (name: string) => setRefreshedAt(times => ({ ...times, [name]: Date.now() })),
    [],
  )

  const [runningRefreshes, setRunningRefreshes] = useState(0)
  const handleRefresh = async () => {
    setRunningRefreshes(count => count + 1)
    // Replaces the times of single sections, too, so that all sections load again.
    setRefreshedAt({ page: Date.now() })
    // The profile has the patient's language, which may have been changed on another device.
    void dispatch(getUserProfile(false, true))

    const transaction = startTransaction({ name: TracingTransactionNames.today })
    // The sections for the goal and its tasks only load what is stale, so a refresh loads both here.
    if (!isPhasesDisabled) await Promise.all([dispatch(fetchGoal()), dispatch(fetchTasks())])
    transaction.finish()
    setRunningRefreshes(count => count - 1)
  }

  useComeback(() => void handleRefresh())
  return { refreshedAt, refreshSection, isRefreshing: runningRefreshes > 0, handleRefresh }
}
