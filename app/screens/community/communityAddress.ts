import { DEFAULT_COMMUNITY_URL } from '../../store/creators/communityWebUrl'
import { addRandomizerQueryParam } from '../webPages/webViewSource'

export interface CommunityPlace {
  /** A path of the website, without its first "/". */
  defaultPath?: string
  /** The id of a post. */
  post?: string
  /** The id of a topic. */
  topics?: string
}

export const getFullCommunityPath = (websiteURL: string, post?: string, topics?: string) => {
  if (post) return `${websiteURL}/community/#/post/${post}`
  if (topics) return `${websiteURL}/community/#/topics/${topics}`
  return undefined
}

/** A new `randomizer` has the same post or topic loaded again. */
export const communityAddress = (
  websiteURL: string,
  { defaultPath = DEFAULT_COMMUNITY_URL, post, topics }: CommunityPlace,
  randomizer?: string,
) => {
  const place = getFullCommunityPath(websiteURL, post, topics)
  return place ? addRandomizerQueryParam(place, randomizer) : `${websiteURL}/${defaultPath}`
}
