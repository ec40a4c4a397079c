import { openLink } from '../links'
import { isWebPage } from '../links/allowedAddresses'
import type { CloseWebBrowser, OpenWebBrowser } from './types'

export type { WebBrowserOptions } from './types'

/** Opens the page in a new tab. Resolves at once, because the app can't detect when the tab is closed. */
export const openWebBrowser: OpenWebBrowser = async address => {
  if (!isWebPage(address)) throw new Error('This address is not opened')
  await openLink(address)
}

/** Does nothing: the person closes the tab. */
export const closeWebBrowser: CloseWebBrowser = async () => {}
