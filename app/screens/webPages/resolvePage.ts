import { APP_SCHEME } from '@zelto/platform/links'

const OWN_SCHEME = new RegExp(`^${APP_SCHEME}/*`, 'i')

/**
 * Returns the whole address of a page. A path belongs to the programme's website, and so does a link with the app's own scheme, such
 * as "zeltohealth://terms", if the app has no screen for it. Returns undefined if `url` isn't valid.
 */
export const resolvePage = (url: string, websiteURL: string) => {
  try {
    return new URL(url.replace(OWN_SCHEME, '/'), `${websiteURL}/`).href
  } catch {
    return undefined
  }
}
