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

/** Leaves time to draw the selected page first. */
const LOAD_DELAY_MS = 100

/** Whether a reading was saved since the last load of this page began, and no load is running. */
const selectIsOutdated = (state: RootState, segment: HistorySegment) => {
  if (segment === 'daily') return selectActivityShouldUpdate(state) && !selectActivityIsFetching(state)
  const { shouldUpdate, status } = selectGraphLoad(state, segment)
  return shouldUpdate && status !== FetchingStatus.LOADING
}

/** Loads the data of all pages once, while the app is idle. */
const usePreload = () => {
  const dispatch = useDispatch()
  useEffect(() => {
    let isMounted = true
    void whenIdle().then(() => {
      for (const segment of ['daily', 'month', 'all'] as const)
        if (isMounted) void dispatch(loadSegment(segment, { isPreload: true }))
    })
    return () => {
      isMounted = false
    }
  }, [dispatch])
}

/**
 * Loads the data of the visible page again when they may be outdated: after the page was selected, after the person has come back to
 * the screen or to the app, and after a reading was saved. Also preloads all pages.
 */
export const useSegmentLoads = (segment: HistorySegment) => {
  const dispatch = useDispatch()
  const isUsable = useIsUsable()
  const isForeground = useSelector(selectIsAppForegrounded)
  const isOutdated = useSelector(state => selectIsOutdated(state, segment))
  const isVisible = isUsable && isForeground

  // Can be called more often than necessary: `loadSegment` does nothing if the data are fresh or being loaded.
  const loadSoon = useCallback(() => {
    const timer = setTimeout(() => void dispatch(loadSegment(segment)), LOAD_DELAY_MS)
    return () => clearTimeout(timer)
  }, [dispatch, segment])
  // When the page becomes visible.
  useEffect(() => (isVisible ? loadSoon() : undefined), [isVisible, loadSoon])
  // When a reading was saved.
  useEffect(() => (isVisible && isOutdated ? loadSoon() : undefined), [isVisible, isOutdated, loadSoon])

  usePreload()
}
