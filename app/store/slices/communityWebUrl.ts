import { slice } from '../slice'

export interface CommunityWebUrlSliceState {
  urlPath: string
}

export const initialCommunityState: CommunityWebUrlSliceState = { urlPath: 'community/#/' }

export const communityWebUrl = slice(initialCommunityState)
