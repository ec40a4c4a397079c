import { whenIdle } from '@zelto/platform/idle'
import { useIsUsable } from '@zelto/platform/navigation'
import { useCallback, useEffect } from 'react'
import { FetchingStatus } from '../../store/fetchingStatus'
import { useDispatch, useSelector } from '../../store/hooks'
import { type RootState } from '../../store/rootReducer'
import { selectActivityIsFetching, selectActivityShouldUpdate } from '../../store/slices/activity'
import { selectIsAppForegrounded } from '../../store/slices/appState'
import { selectGraphLoad } from '../../store/slices/graphData'
import { type HistorySegment } from './historySegments'
import { loadSegment } from './loadSegment'

/** The page that was selected is drawn first. */
const LOAD_DELAY_MS = 100

/** Whether readings were saved since the last load of this segment began, and it can be loaded again. */
const selectIsOutdated = (state: RootState, segment: HistorySegment) => {
  if (segment === 'daily') return selectActivityShouldUpdate(state) && !selectActivityIsFetching(state)
  const { shouldUpdate, status } = selectGraphLoad(state, segment)
  return shouldUpdate && status !== FetchingStatus.LOADING
}

/**
 * Keeps the segment on show fresh: when it is selected, when the screen or the app comes back into view, and when a
 * reading was saved. All are loaded ahead, since the screen may be created before it is opened.
 */
export const useSegmentLoads = (segment: HistorySegment) => {
  const dispatch = useDispatch()
  const isUsable = useIsUsable()
  const isForeground = useSelector(selectIsAppForegrounded)
  const isOutdated = useSelector(state => selectIsOutdated(state, segment))
  const isOnShow = isUsable && isForeground

  const loadSoon = useCallback(() => {
    const timer = setTimeout(() => void dispatch(loadSegment(segment)), LOAD_DELAY_MS)
    return () => clearTimeout(timer)
  }, [dispatch, segment])
  useEffect(() => (isOnShow ? loadSoon() : undefined), [isOnShow, loadSoon])
  // Nothing is loaded when a load ends `isOutdated`: one that fails would be tried again at once.
  useEffect(() => (isOnShow && isOutdated ? loadSoon() : undefined), [isOnShow, isOutdated, loadSoon])

  useEffect(() => {
    let isMounted = true
    void whenIdle().then(() => {
      for (const each of ['daily', 'month', 'all'] as const)
        if (isMounted) void dispatch(loadSegment(each, true))
    })
    return () => {
      isMounted = false
    }
  }, [dispatch])
}
