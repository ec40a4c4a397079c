import { isOwnAddress } from '@zelto/platform/links'
import { type WebPageSource } from '@zelto/platform/webView'
import { appVersion } from '../../api/appVersion'

const withParameter = (address: string, name: string, value: string) => {
  const url = new URL(address)
  url.searchParams.set(name, value)
  return url.href
}

/** Adds the parameter that tells the website that the app shows the page. */
export const addMobileAppQueryParam = (url: string) => withParameter(url, 'usingMobileApp', 'true')

/** Changes the address, so that a web view loads the same page again. */
export const addRandomizerQueryParam = (url: string, randomizer = String(Date.now())) =>
  withParameter(url, 'r', randomizer)

/** Returns the request of a web view. It contains the session's token only if the page belongs to the programme's website. */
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

/** Returns a script that hides the elements of a page that match these CSS selectors. */
export const hideSelectors = (selectors: string[]) =>
  selectors
    .map(
      selector =>
        `document.querySelectorAll(${JSON.stringify(selector)}).forEach(each => { each.style.display = 'none' });`,
    )
    .join('\n')

/** Returns a script that stores the session's token where the pages of the website look for it. Empty without a token. */
export const tokenScript = (token: string | null | undefined) =>
  token ? `sessionStorage.setItem('id_token', ${JSON.stringify(token)});` : ''
