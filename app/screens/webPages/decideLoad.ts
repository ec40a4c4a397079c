import { isOwnAddress } from '@zelto/platform/links'
import { isPdf } from './openPdf'

/** What happens when a web page leads to another address, by a link or by a redirect. */
export type LoadDecision =
  /** The web view loads the address itself. */
  | 'load'
  /** The screen loads the page, and sends the app's headers with the request. */
  | 'new page'
  /** The router opens the address: as a screen of the app, or outside the app. */
  | 'router'
  | 'pdf'

export interface PageView {
  websiteURL: string
  /** Whether the web view may load this address of the website itself. */
  mayLoadInPlace: (url: URL) => boolean
  /** Whether the router would open this address in something else than this web view. */
  isHandledByRouter: (address: string) => boolean
}

/** Decides what happens to an address. Other websites never load in this web view, because it may contain the session's token. */
export const decideLoad = (
  address: string,
  { websiteURL, mayLoadInPlace, isHandledByRouter }: PageView,
): LoadDecision => {
  const isOwn = isOwnAddress(address, [websiteURL])
  if (isOwn && mayLoadInPlace(new URL(address))) return 'load'
  // Asked before the router, which would take the path of some files for that of a screen.
  if (/\.pdf$/i.test(address)) return 'pdf'
  if (!isOwn || isHandledByRouter(address)) return 'router'
  return isPdf({ pathname: address }) ? 'pdf' : 'new page'
}
