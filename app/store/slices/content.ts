import { slice } from '../slice'

export interface VideoRecord {
  isLastVideoOfPhase: boolean
  locked: boolean
  phaseContentSequenceId: number
  posterUrl: string
  title: string
  videoUrl: string
}

export interface ContentSliceState {
  allVideos: { data: VideoRecord[]; isFetching: boolean; error: string }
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

export const Content = slice(initial)
