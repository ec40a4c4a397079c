import { APP_SCHEME, schemeOf } from '@zelto/platform/links'

/**
 * The whole address of a page. Paths are those of this website, also with the app's own scheme: the router hands on links
 * that it knows no screen for as they came. Nothing for what is no address.
 */
export const resolvePage = (url: string, websiteURL: string) => {
  const address = schemeOf(url) === APP_SCHEME ? url.replace(/^[^:]*:\/*/, '/') : url
  try {
    return new URL(address, `${websiteURL}/`).href
  } catch {
    return undefined
  }
}
