/*
 * Builds the actions for loading the list of all videos and the current video, and for the state
 * of the player. Each of the two loads has its own request, success and failure action, so one can
 * fail while the other succeeds.
 */
import { type AllVideosAnswer, type CurrentVideoAnswer } from '@zelto/wire/videos'
import { ActionType } from '../actionTypes'
import { creator, setter } from '../creator'

const withError = (error: string) => ({ error })

export const loadAllVideosRequest = creator(ActionType.LOAD_ALL_VIDEO_CONTENT_REQUEST)
export const loadAllVideosSuccess = setter<AllVideosAnswer>(ActionType.LOAD_ALL_VIDEO_CONTENT_SUCCESS)
export const loadAllVideosFailure = creator(ActionType.LOAD_ALL_VIDEO_CONTENT_FAILURE, withError)

/** The video that the patient should watch now. */
export const loadCurrentVideoRequest = creator(ActionType.LOAD_CURRENT_VIDEO_CONTENT_REQUEST)
export const loadCurrentVideoSuccess = setter<CurrentVideoAnswer>(
  ActionType.LOAD_CURRENT_VIDEO_CONTENT_SUCCESS,
)
export const loadCurrentVideoFailure = creator(ActionType.LOAD_CURRENT_VIDEO_CONTENT_FAILURE, withError)

/** True while the request is running that marks a video as watched. */
export const setIsCompletingVideo = setter<boolean>(ActionType.COMPLETED_WATCHING_VIDEO_REQUEST)
/**
 * `eventData` is unknown, so code that reads it must check its shape first. `uri` can be null.
 */
export const updateVideoPlayerData = setter<{ eventData: unknown; uri: string | null }>(
  ActionType.UPDATE_VIDEO_PLAYER_DATA,
)
