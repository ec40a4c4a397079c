import { type RefObject, useEffect, useRef } from 'react'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { isAndroid } from '../name'
import { findReplacement } from './findReplacement'
import { hasPage, isServerError, type LoadEvent, type PageLoad } from './pageLoad'
import type { WebViewProps } from './types'
import { isPlaceOnPage } from './withoutFragment'

// What `react-native-webview` reports (RNCWebViewImpl.m, RNCWebViewClient.java), where "asks" is onShouldStartLoadWithRequest:
//
//                                iOS                        Android
// The app requests a page        asks, onLoadStart          -
// The person presses a link      asks, onLoadStart          asks
// ... to a place on this page    asks, onLoadStart          onLoadStart
// The person sends a form        asks, onLoadStart          -
// The server redirects           asks, onLoadStart          asks
// The first content arrives      -                          onLoadStart
// A script changes the address   -                          onLoadStart
// The page has loaded            onLoadEnd                  onLoadEnd
// No server responds             onLoadEnd with a code      onLoadEnd, onLoadEnd with a code, onLoadStart

interface Options extends Pick<WebViewProps, 'replaceLoad' | 'onLoadStart' | 'onLoadEnd'> {
  load: PageLoad
  dispatch: (event: LoadEvent) => void
  /** The address of the page on screen. */
  currentAddress: RefObject<string>
}

/**
 * Follows what the native web view of a phone loads, and reports that to the screen and to `dispatch`. Returns the listeners
 * that the native view needs for this, and `handleNavigation` for pages that open a new window.
 */
export const useNativeLoads = ({
  load,
  dispatch,
  currentAddress,
  replaceLoad,
  onLoadStart,
  onLoadEnd,
}: Options) => {
  const { state, source, viewKey } = load
  // These are refs and no state, because the next event can come before the next render.
  /** Whether a page was requested and hasn't arrived yet. What leads to another address meanwhile is a redirect. */
  const isRequestPending = useRef(true)
  /** The HTTP status of the page that is arriving, if it is an error. */
  const errorStatus = useRef<number>(undefined)

  useEffect(() => {
    isRequestPending.current = true
  }, [source, viewKey])

  /** Called before the page goes to another address. Returns whether the web view may load it. If not, it opens elsewhere. */
  const handleNavigation = (address: string, { isPressed }: { isPressed: boolean }) => {
    const isRedirect = isRequestPending.current && !isPressed
    // iOS also asks about the page that the app itself has requested.
    const isAlwaysAllowed = address === source.uri || address === 'about:blank'
    const openElsewhere = isAlwaysAllowed ? undefined : findReplacement(address, { replaceLoad, isRedirect })
    if (!openElsewhere) {
      isRequestPending.current = true
      return true
    }

    if (isRedirect) {
      // The native view doesn't report the end of a load that is refused.
      isRequestPending.current = false
      dispatch({ type: 'redirectedAway' })
      onLoadEnd?.(false)
    }
    // Later, because Android loads the page after all if it isn't refused within 250 ms.
    setTimeout(openElsewhere)
    return false
  }

  /** Whether the page only scrolls. iOS never reports an end of that, so it must not count as a request. */
  const onlyScrolls = (address: string, navigationType: string) =>
    !isRequestPending.current &&
    ['click', 'other'].includes(navigationType) &&
    isPlaceOnPage(address, currentAddress.current)

  const handleProcessEnd = () => {
    dispatch({ type: 'processEnded' })
    if (!hasPage(state)) onLoadEnd?.(false)
  }

  const loadListeners = {
    onShouldStartLoadWithRequest: ({ url, isTopFrame, navigationType = 'other' }) => {
      const isInnerFrame = isTopFrame === false
      if (isInnerFrame || onlyScrolls(url, navigationType)) return true
      // Only iOS has a `navigationType`. On Android, a press on the old page counts as a redirect of the requested one.
      return handleNavigation(url, { isPressed: navigationType !== 'other' })
    },
    onLoadStart: () => {
      dispatch({ type: 'started' })
      // Nothing loads: the page scrolls or a script changes the address, or Android shows its own page about a failed load.
      if (!isRequestPending.current) return
      // On Android this event means that the first content has arrived, on iOS only that the page was requested.
      if (isAndroid()) isRequestPending.current = false
      onLoadStart?.()
    },
    onHttpError: ({ nativeEvent }) => {
      errorStatus.current = nativeEvent.statusCode
    },
    onLoadEnd: ({ nativeEvent }) => {
      const httpStatus = errorStatus.current
      errorStatus.current = undefined
      isRequestPending.current = false
      dispatch({ type: 'ended', httpStatus })
      // If no server responds, Android reports a success first, and the failure right after it. So the last call counts.
      const hasResponse = !('code' in nativeEvent)
      onLoadEnd?.(hasResponse && !isServerError(httpStatus))
    },
    onContentProcessDidTerminate: handleProcessEnd,
    onRenderProcessGone: handleProcessEnd,
  } satisfies NativeProps

  return { handleNavigation, loadListeners }
}
