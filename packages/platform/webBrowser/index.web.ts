import { openLink } from '../links'
import { isWebPage } from '../links/gate'
import type { OpenWebBrowser } from './types'

export type { WebBrowserOptions } from './types'

/** Beside the app; a browser doesn't tell when that page is closed. */
export const openWebBrowser: OpenWebBrowser = async address => {
  if (!isWebPage(address)) throw new Error('This address is not opened')
  await openLink(address)
}
