import { DEFAULT_COMMUNITY_URL } from '../../store/creators/communityWebUrl'
import { addRandomizerQueryParam } from '../webPages/webViewSource'

/** What opens in the community: a post, or else a topic, or else the page at `defaultPath`. By default that is the start page. */
export interface CommunityPlace {
  /** A path on the website, without the "/" at its start. */
  defaultPath?: string
  /** The id of a post. */
  post?: string
  /** The id of a topic. */
  topics?: string
}

/** Returns the address of a post or a topic, or undefined without either. */
export const getFullCommunityPath = (websiteURL: string, post?: string, topics?: string) => {
  if (post) return `${websiteURL}/community/#/post/${post}`
  if (topics) return `${websiteURL}/community/#/topics/${topics}`
  return undefined
}

/**
 * Returns the address of a page of the community. A web view only loads an address again if it differs from the last one, so
 * that of a post or a topic contains a text that changes (`randomizer`), by default the current time.
 */
export const communityAddress = (
  websiteURL: string,
  { defaultPath = DEFAULT_COMMUNITY_URL, post, topics }: CommunityPlace,
  randomizer?: string,
) => {
  const address = getFullCommunityPath(websiteURL, post, topics)
  return address ? addRandomizerQueryParam(address, randomizer) : `${websiteURL}/${defaultPath}`
}
