import { isOwnAddress } from '@zelto/platform/links'
import { resolvePage } from '../webPages/resolvePage'

const OWN_VIDEOS = '/resources/wp-content'

/** Returns the request of the video player. It contains the session's token only for videos of the programme's website. */
export const videoSource = (url: string, token: string | null, websiteURL: string) => {
  const uri = resolvePage(url, websiteURL) ?? url
  const isOwn = isOwnAddress(uri, [websiteURL]) && uri.includes(OWN_VIDEOS)
  return isOwn && token ? { uri, headers: { Authorization: token } } : { uri }
}
