import { isOwnAddress } from '@zelto/platform/links'
import { resolvePage } from '../webPages/resolvePage'

const OWN_VIDEOS = '/resources/wp-content'

/** What the video player loads. Only the website's own videos get the token of the session. */
export const videoSource = (url: string, token: string | null, websiteURL: string) => {
  const uri = resolvePage(url, websiteURL) ?? url
  const isOwn = isOwnAddress(uri, [websiteURL]) && uri.includes(OWN_VIDEOS)
  return isOwn && token ? { uri, headers: { Authorization: token } } : { uri }
}
