import { useAppeared } from '@zelto/platform/navigation'
import { useState } from 'react'
import { fetchContentVideos, fetchCurrentVideo } from '../../actions/videos'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectAllVideos, selectAreVideosChanging, selectCurrentVideo } from '../../store/slices/content'

/** Loads the list of all videos and the video to watch now, each time the screen appears. */
export const useVideos = () => {
  const dispatch = useDispatch()
  const all = useSelector(selectAllVideos)
  const current = useSelector(selectCurrentVideo)
  /** Whether videos are being loaded, or one is being marked as watched. */
  const isBusy = useSelector(selectAreVideosChanging)

  const load = (force: boolean) => {
    void dispatch(fetchContentVideos(force))
    void dispatch(fetchCurrentVideo(force))
  }
  const [firstLoad, setFirstLoad] = useState<'notStarted' | 'running' | 'ended'>('notStarted')
  useAppeared(() => {
    load(false)
    if (firstLoad === 'notStarted') setFirstLoad('running')
  })
  if (firstLoad === 'running' && !isBusy) setFirstLoad('ended')

  const isListEmpty = !all.data.length
  const isFirstLoad = firstLoad !== 'ended'
  const isWaitingForList = isListEmpty && (isFirstLoad || isBusy)
  // After the first load, a missing current video means that the patient has watched all videos.
  const isWaitingForCurrent = !current.data && isFirstLoad
  const error = all.error || current.error
  return {
    videos: all.data,
    current,
    isBusy,
    error,
    isLoading: (isWaitingForList || isWaitingForCurrent) && !error,
    reload: () => {
      if (!isBusy) load(true)
    },
  }
}
