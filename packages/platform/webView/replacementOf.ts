import { isWebPage } from '../links/allowedAddresses'
import { followLink } from '../links/followLink'
import type { WebViewProps } from './types'

/** What happens in place of a load. Only web pages ever load in a web view: all else is for the system's apps. */
export const replacementOf = (
  address: string,
  replaceLoad: WebViewProps['replaceLoad'],
  isRedirect: boolean,
) => replaceLoad?.(address, isRedirect) ?? (isWebPage(address) ? undefined : () => followLink(address))
