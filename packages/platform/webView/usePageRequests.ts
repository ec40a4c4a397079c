import { type RefObject, useEffect, useRef } from 'react'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { findReplacement } from './findReplacement'
import type { PageLoad } from './pageLoad'
import type { WebViewProps } from './types'
import { isPlaceOnPage } from './withoutFragment'

interface Options extends Pick<WebViewProps, 'replaceLoad'> {
  load: PageLoad
  /** The address of the page on screen. */
  currentAddress: RefObject<string>
  /** Called when a requested page has redirected to an address that opens elsewhere. So that page won't arrive. */
  onRedirectedAway: () => void
}

/** Decides which addresses the native web view of a phone may request, and opens the others elsewhere. */
export const usePageRequests = ({
  load: { source, viewKey },
  currentAddress,
  replaceLoad,
  onRedirectedAway,
}: Options) => {
  /**
   * Whether a page was requested and hasn't arrived yet. What leads to another address meanwhile is a redirect. This is a ref,
   * because the next event can come before the next render.
   */
  const isPending = useRef(true)
  useEffect(() => {
    isPending.current = true
  }, [source, viewKey])

  /** Called before the page goes to another address. Returns whether the web view may load it. If not, it opens elsewhere. */
  const handleNavigation = (address: string, { isPressed }: { isPressed: boolean }) => {
    const isRedirect = isPending.current && !isPressed
    // iOS also asks about the page that the app itself has requested.
    const isAlwaysAllowed = address === source.uri || address === 'about:blank'
    const openElsewhere = isAlwaysAllowed ? undefined : findReplacement(address, { replaceLoad, isRedirect })
    if (!openElsewhere) {
      isPending.current = true
      return true
    }

    if (isRedirect) {
      isPending.current = false
      onRedirectedAway()
    }
    // Later, because Android loads the page after all if it isn't refused within 250 ms.
    setTimeout(openElsewhere)
    return false
  }

  /** Whether the page only scrolls. iOS never reports an end of that, so it must not count as a request. */
  const onlyScrolls = (address: string, navigationType: string) =>
    !isPending.current &&
    ['click', 'other'].includes(navigationType) &&
    isPlaceOnPage(address, currentAddress.current)

  /** iOS calls this before each request, Android only for links and redirects. */
  const onShouldStartLoadWithRequest: NativeProps['onShouldStartLoadWithRequest'] = request => {
    const { url, isTopFrame, navigationType = 'other' } = request
    const isInnerFrame = isTopFrame === false
    if (isInnerFrame || onlyScrolls(url, navigationType)) return true
    // Only iOS has a `navigationType`. On Android, a press on the old page counts as a redirect of the requested one.
    return handleNavigation(url, { isPressed: navigationType !== 'other' })
  }

  return {
    isRequestPending: () => isPending.current,
    /** To be called when the requested page has arrived or failed. */
    endRequest: () => {
      isPending.current = false
    },
    handleNavigation,
    onShouldStartLoadWithRequest,
  }
}
