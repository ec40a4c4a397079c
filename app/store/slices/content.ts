/*
 * Tracks the patient's videos: the whole list, the one to watch now, whether a completion is being
 * saved, and what the player last reported. The list and the current video load separately, each
 * with its own data, `isFetching` and `error`. A request action sets the flag and clears the old
 * error, then a success or failure action ends the load. The fields of the answers are renamed
 * through `videoFields` before they are stored.
 */
import { fieldMap } from '@zelto/utils/fieldMap'
import { readEach } from '@zelto/utils/readEach'
import { type VideoAnswer } from '@zelto/wire/videos'
import { createReducer } from '../createReducer'
import {
  loadAllVideosFailure,
  loadAllVideosRequest,
  loadAllVideosSuccess,
  loadCurrentVideoFailure,
  loadCurrentVideoRequest,
  loadCurrentVideoSuccess,
  setIsCompletingVideo,
  updateVideoPlayerData,
} from '../creators/content'
import { type RootState } from '../rootReducer'

const videoFields = fieldMap<VideoAnswer>()({
  isLastVideoOfPhase: 'is_last_video_of_phase',
  locked: 'locked',
  phaseContentSequenceId: 'phase_content_sequence_id',
  posterUrl: 'poster_url',
  title: 'title',
  videoUrl: 'video_url',
})

export type VideoRecord = ReturnType<typeof videoFields.read>

export interface ContentSliceState {
  allVideos: { data: VideoRecord[]; isFetching: boolean; error: string }
  /** The video that the patient should watch now. */
  currentVideo: {
    data: VideoRecord | null
    isFetching: boolean
    error: string
    videoBlockedByTasks?: boolean
  }
  completedVideo: { isFetching: boolean }
  videoPlayerEventData: unknown
  videoPlayerUri: string | null
}

const initial: ContentSliceState = {
  allVideos: { data: [], isFetching: false, error: '' },
  currentVideo: { data: null, isFetching: false, error: '' },
  completedVideo: { isFetching: false },
  videoPlayerEventData: null,
  videoPlayerUri: null,
}

/**
 * Shared by both request handlers. The success handlers don't touch `error`, so a load has to
 * begin with its request action, or the message of an earlier failure would stay.
 */
const started = { isFetching: true, error: '' }

/**
 * The selectors below read this state as `content`, in lower case, so the root reducer needs it
 * under that key.
 */
export const Content = createReducer(initial, mergeOn => {
  mergeOn(loadAllVideosRequest, (_, { allVideos }) => ({ allVideos: { ...allVideos, ...started } }))
  // An answer without `all_videos` is treated like an empty list, and the new list replaces the
  // old one instead of being added to it.
  mergeOn(loadAllVideosSuccess, ({ payload }, { allVideos }) => ({
    allVideos: {
      ...allVideos,
      isFetching: false,
      data: readEach(payload.all_videos ?? [], videoFields.read),
    },
  }))
  mergeOn(loadAllVideosFailure, ({ error }, { allVideos }) => ({
    allVideos: { ...allVideos, isFetching: false, error },
  }))

  mergeOn(loadCurrentVideoRequest, (_, { currentVideo }) => ({
    currentVideo: { ...currentVideo, ...started },
  }))
  // `data` is replaced even when the answer has no video to read, so a video that is no longer
  // available doesn't linger as null takes its place.
  mergeOn(loadCurrentVideoSuccess, ({ payload }, { currentVideo }) => ({
    currentVideo: {
      ...currentVideo,
      isFetching: false,
      data: videoFields.readOrNull(payload.latest_available_video),
      videoBlockedByTasks: payload.video_blocked_by_tasks,
    },
  }))
  // Only the flag and the error change, so the video from the last successful load can still be
  // shown.
  mergeOn(loadCurrentVideoFailure, ({ error }, { currentVideo }) => ({
    currentVideo: { ...currentVideo, isFetching: false, error },
  }))

  mergeOn(setIsCompletingVideo, ({ payload }) => ({ completedVideo: { isFetching: payload } }))
  mergeOn(updateVideoPlayerData, ({ payload }) => ({
    videoPlayerEventData: payload.eventData,
    videoPlayerUri: payload.uri,
  }))
})

export const selectAllVideos = ({ content }: RootState) => content.allVideos
export const selectCurrentVideo = ({ content }: RootState) => content.currentVideo
export const selectCompletedVideo = ({ content }: RootState) => content.completedVideo
/** Whether a request is running that may change which video comes next. */
export const selectAreVideosChanging = ({ content }: RootState) =>
  content.allVideos.isFetching || content.currentVideo.isFetching || content.completedVideo.isFetching
export const selectVideoPlayerEventData = ({ content }: RootState) => content.videoPlayerEventData
export const selectVideoPlayerUri = ({ content }: RootState) => content.videoPlayerUri
