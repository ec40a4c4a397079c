import { isOwnAddress } from '@zelto/platform/links'

const OWN_VIDEOS = '/resources/wp-content'

/** What the video player loads. Only the website's own videos get the token of the session. */
export const videoSource = (url: string, token: string | null, websiteURL: string) => {
  const uri = URL.canParse(url, websiteURL) ? new URL(url, websiteURL).href : url
  const isOwn = isOwnAddress(uri, [websiteURL]) && uri.includes(OWN_VIDEOS)
  return isOwn && token ? { uri, headers: { Authorization: token } } : { uri }
}
