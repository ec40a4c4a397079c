import { isOwnAddress } from '@zelto/platform/links'
import { type WebPageSource } from '@zelto/platform/webView'
import { appVersion } from '../../api/appVersion'

const withParameter = (address: string, name: string, value: string) => {
  const url = new URL(address)
  url.searchParams.set(name, value)
  return url.href
}

/** Tells the website that the app shows the page. */
export const addMobileAppQueryParam = (url: string) => withParameter(url, 'usingMobileApp', 'true')

/** Makes the address a new one, so that the same page is loaded again. */
export const addRandomizerQueryParam = (url: string, randomizer = String(Date.now())) =>
  withParameter(url, 'r', randomizer)

/**
 * What a web view loads. Only a page of this website gets the token of the session, whatever address the caller has been
 * given.
 */
export const getWebViewSource = (
  uri: string,
  token: string | null | undefined,
  websiteURL: string,
): WebPageSource => ({
  uri,
  headers: {
    'X-MOBILE-APP-VERSION': appVersion,
    ...(token && isOwnAddress(uri, [websiteURL]) && { Authorization: token }),
  },
})

/** A script that hides these elements of a page. */
export const hideSelectors = (selectors: string[]) =>
  selectors
    .map(
      selector =>
        `document.querySelectorAll(${JSON.stringify(selector)}).forEach(each => { each.style.display = 'none' });`,
    )
    .join('\n')

/** A script that hands the website the token of the session. Without one it changes nothing. */
export const tokenScript = (token: string | null | undefined) =>
  token ? `sessionStorage.setItem('id_token', ${JSON.stringify(token)});` : ''
