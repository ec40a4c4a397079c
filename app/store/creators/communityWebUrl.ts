/*
 * Builds the action that changes the path of the community page.
 */
import { ActionType } from '../actionTypes'
import { creator } from '../creator'

export const DEFAULT_COMMUNITY_URL = 'community/#/'

export const loadCommunityWithUrlPath = creator(ActionType.CHANGE_COMMUNITY_URL_PATH, (urlPath: string) => ({
  urlPath,
}))
/**
 * Dispatches nothing itself: the caller must dispatch the action that it returns.
 */
export const setDefaultCommunityUrlPath = () => loadCommunityWithUrlPath(DEFAULT_COMMUNITY_URL)
