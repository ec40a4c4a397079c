import { isWebPage } from '../links/allowedAddresses'
import { followLink } from '../links/followLink'
import type { WebViewProps } from './types'

interface Options extends Pick<WebViewProps, 'replaceLoad'> {
  isRedirect: boolean
}

/**
 * Returns a function that opens this address elsewhere, or undefined if the web view may load it. The screen decides first, by
 * `replaceLoad`. Otherwise web pages load, and all other addresses, such as "mailto:", open in the system's apps.
 */
export const findReplacement = (address: string, { replaceLoad, isRedirect }: Options) =>
  replaceLoad?.(address, isRedirect) ?? (isWebPage(address) ? undefined : () => followLink(address))
