import { messages } from '@zelto/translations/messages'
import { isRecord } from '@zelto/utils/values'
import { type AllVideosAnswer, type CurrentVideoAnswer, type WatchedVideoRequest } from '@zelto/wire/videos'
import { type AsyncAction } from '../store/actions'
import {
  loadAllVideosFailure,
  loadAllVideosRequest,
  loadAllVideosSuccess,
  loadCurrentVideoFailure,
  loadCurrentVideoRequest,
  loadCurrentVideoSuccess,
  setIsCompletingVideo,
} from '../store/creators/content'
import { selectAllVideos, selectAreVideosChanging, selectCurrentVideo } from '../store/slices/content'
import { alertErrorOrOfflineMessage } from './alerts'
import { load } from './load'
import { ignoreStatus } from './statusHandlers'

const CURRENT_VIDEO_ENDPOINT = '/api/v1/program_content/video'
const ALL_VIDEOS_ENDPOINT = `${CURRENT_VIDEO_ENDPOINT}/all`

/** Loads the teaching videos, unless the store has them or will have them soon. */
export const fetchContentVideos =
  (force = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const { data, isFetching } = selectAllVideos(getState())
    if (!force && (isFetching || data.length)) return
    await dispatch(
      load({
        request: loadAllVideosRequest,
        run: api => api.getLists<AllVideosAnswer>(ALL_VIDEOS_ENDPOINT, 'all_videos'),
        success: loadAllVideosSuccess,
        failure: loadAllVideosFailure,
        defaultText: messages.videosNotLoaded,
        handleStatus: ignoreStatus,
      }),
    )
  }

/**
 * Loads the video to watch now, likewise. One that waits for tasks may be open by now. A failure has only the text of the
 * server: without one, the list of all videos is shown alone. Gives false if it fails.
 */
export const fetchCurrentVideo =
  (force = false): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { data, isFetching, videoBlockedByTasks } = selectCurrentVideo(getState())
    if (!force && (isFetching || (data && !videoBlockedByTasks))) return true
    return dispatch(
      load({
        request: loadCurrentVideoRequest,
        run: api => api.get<CurrentVideoAnswer>(CURRENT_VIDEO_ENDPOINT, isRecord),
        success: loadCurrentVideoSuccess,
        failure: loadCurrentVideoFailure,
        handleStatus: ignoreStatus,
      }),
    )
  }

/**
 * Reports that the patient has watched a video, and loads what comes next. Until that is there, further reports are
 * dropped: they would be for a video that nobody has seen.
 */
export const completedWatchingVideo =
  (phaseContentSequenceId: number): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (selectAreVideosChanging(getState())) return
    const body: WatchedVideoRequest = { phase_content_sequence_id: phaseContentSequenceId }
    await dispatch(
      load({
        request: () => setIsCompletingVideo(true),
        run: api => api.post(CURRENT_VIDEO_ENDPOINT, body),
        success: () => () => {
          void dispatch(fetchContentVideos(true))
          void dispatch(fetchCurrentVideo(true))
          dispatch(setIsCompletingVideo(false))
        },
        failure: text => () => {
          dispatch(setIsCompletingVideo(false))
          void dispatch(alertErrorOrOfflineMessage(text))
        },
        defaultText: messages.videoNotReported,
        handleStatus: ignoreStatus,
      }),
    )
  }
