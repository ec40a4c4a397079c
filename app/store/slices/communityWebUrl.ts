/*
 * Remembers which community path was asked for last: `loadCommunityWithUrlPath` replaces it, and
 * `DEFAULT_COMMUNITY_URL` holds until then. The path is stored as it comes, without a check here.
 */
import { createReducer } from '../createReducer'
import { DEFAULT_COMMUNITY_URL, loadCommunityWithUrlPath } from '../creators/communityWebUrl'
import { type RootState } from '../rootReducer'

export interface CommunityWebUrlSliceState {
  urlPath: string
}

export const initialCommunityState: CommunityWebUrlSliceState = { urlPath: DEFAULT_COMMUNITY_URL }

export const communityWebUrl = createReducer(initialCommunityState, mergeOn => {
  mergeOn(loadCommunityWithUrlPath, ({ urlPath }) => ({ urlPath }))
})

export const selectCommunityUrl = ({ communityWebUrl }: RootState) => communityWebUrl.urlPath
