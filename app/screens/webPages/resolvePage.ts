import { APP_SCHEME } from '@zelto/platform/links'

const OWN_SCHEME = new RegExp(`^${APP_SCHEME}/*`, 'i')

/**
 * The whole address of a page. Paths are those of this website, also with the app's own scheme: the router hands on links
 * that it knows no screen for as they came. Nothing for what is no address.
 */
export const resolvePage = (url: string, websiteURL: string) => {
  try {
    return new URL(url.replace(OWN_SCHEME, '/'), `${websiteURL}/`).href
  } catch {
    return undefined
  }
}
