import { isOwnAddress } from '@zelto/platform/links'
import { isPdf } from './openPdf'

/**
 * What happens to an address that a page leads to, by a link or by a redirect. "load": it loads where it is. "new page":
 * the screen loads it, with the headers of the app. "router": it is a screen of the app, or another website.
 */
export type LoadDecision = 'load' | 'new page' | 'router' | 'pdf'

export interface PageView {
  websiteURL: string
  /** Whether the page on show may go there by itself. Only asked for addresses of the website. */
  keeps: (url: URL) => boolean
  /** Whether the router would show something else than this web view. */
  leadsElsewhere: (address: string) => boolean
}

/** What leads away from the website never loads in a page that may hold the token of the session. */
export const decideLoad = (
  address: string,
  { websiteURL, keeps, leadsElsewhere }: PageView,
): LoadDecision => {
  const isOwn = isOwnAddress(address, [websiteURL])
  if (isOwn && keeps(new URL(address))) return 'load'
  // A file is never a screen, whatever the router makes of its path.
  if (/\.pdf$/i.test(address)) return 'pdf'
  if (!isOwn || leadsElsewhere(address)) return 'router'
  return isPdf({ pathname: address }) ? 'pdf' : 'new page'
}
