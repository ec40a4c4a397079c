import { DEFAULT_COMMUNITY_URL, loadCommunityWithUrlPath } from '../creators/communityWebUrl'
import { type RootState } from '../rootReducer'
import { slice } from '../slice'

export interface CommunityWebUrlSliceState {
  urlPath: string
}

export const initialCommunityState: CommunityWebUrlSliceState = { urlPath: DEFAULT_COMMUNITY_URL }

export const communityWebUrl = slice(initialCommunityState, on => {
  on(loadCommunityWithUrlPath, ({ urlPath }) => ({ urlPath }))
})

export const selectCommunityUrl = ({ communityWebUrl }: RootState) => communityWebUrl.urlPath
