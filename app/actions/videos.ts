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

/** Loads the list of all educational videos. Without `force`, it only does so if they are neither loaded nor being loaded. */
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
 * Loads the video that the patient should watch now. Resolves to false if that fails.
 *
 * Without `force`, it does nothing during another load, or if the store has the video already. A video that was locked until the
 * patient completes some tasks is loaded again, because it may be unlocked by now.
 */
export const fetchCurrentVideo =
  (force = false): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { data, isFetching, videoBlockedByTasks } = selectCurrentVideo(getState())
    const isUpToDate = data && !videoBlockedByTasks
    if (!force && (isFetching || isUpToDate)) return true
    return dispatch(
      load({
        request: loadCurrentVideoRequest,
        run: api => api.get<CurrentVideoAnswer>(CURRENT_VIDEO_ENDPOINT, isRecord),
        success: loadCurrentVideoSuccess,
        // No default text: unless the server says what is wrong, the screen shows the list of all videos without this one.
        failure: loadCurrentVideoFailure,
        handleStatus: ignoreStatus,
      }),
    )
  }

/**
 * Tells the back end that the patient has watched a video, and loads the next one. Does nothing while videos are being loaded
 * or marked as watched. Otherwise a second press on the button could mark the next video, which the patient hasn't seen yet.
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
          // Both loads start before the flag is reset, so that the button stays blocked without a gap.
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
