import { useEffect, useRef } from 'react'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { isAndroid } from '../name'
import { findReplacement } from './findReplacement'
import { hasPage, isServerError, type LoadEvent, type PageLoad } from './pageLoad'
import type { WebViewProps } from './types'

// What `react-native-webview` reports (RNCWebViewImpl.m, RNCWebViewClient.java), where "asks" is onShouldStartLoadWithRequest:
//
//                                iOS                        Android
// The app requests a page        asks, onLoadStart          -
// The person presses a link      asks, onLoadStart          asks
// The person sends a form        asks, onLoadStart          -
// The server redirects           asks, onLoadStart          asks
// The first content arrives      -                          onLoadStart
// A script changes the address   -                          onLoadStart
// The page has loaded            onLoadEnd                  onLoadEnd
// No server responds             onLoadEnd with a code      onLoadEnd, onLoadEnd with a code, onLoadStart

interface Options extends Pick<WebViewProps, 'replaceLoad' | 'onLoadStart' | 'onLoadEnd'> {
  load: PageLoad
  dispatch: (event: LoadEvent) => void
}

/**
 * Follows what the native web view of a phone loads, and reports that to the screen and to `dispatch`. Returns the listeners
 * that the native view needs for this, and `handleNavigation` for pages that open a new window.
 */
export const useNativeLoads = ({ load, dispatch, replaceLoad, onLoadStart, onLoadEnd }: Options) => {
  const { state, source, viewKey } = load
  // These two are refs because the next event can come before the next render.
  /** A page was requested, and nothing of it has arrived yet. */
  const isPending = useRef(true)
  /** The HTTP status of the page that is arriving, if it is an error. */
  const errorStatus = useRef<number>(undefined)

  useEffect(() => {
    isPending.current = true
  }, [source, viewKey])

  /** Called before the page goes to another address. Returns whether the web view may load it. If not, something else opens. */
  const handleNavigation = (address: string, { isPressed }: { isPressed: boolean }) => {
    const isRedirect = isPending.current && !isPressed
    const isRequestedByApp = address === source.uri || address === 'about:blank'
    const replacement = isRequestedByApp ? undefined : findReplacement(address, { replaceLoad, isRedirect })
    if (!replacement) {
      isPending.current = true
      return true
    }
    if (isRedirect) {
      // The native view doesn't report the end of a load that is refused.
      isPending.current = false
      dispatch({ type: 'redirectedAway' })
      onLoadEnd?.(false)
    }
    // Later, because Android loads the page after all if it isn't refused within 250 ms.
    setTimeout(replacement)
    return false
  }

  const handleProcessEnd = () => {
    dispatch({ type: 'processEnded' })
    if (!hasPage(state)) onLoadEnd?.(false)
  }

  const listeners = {
    onShouldStartLoadWithRequest: ({ url, isTopFrame, navigationType = 'other' }) => {
      const isInnerFrame = isTopFrame === false
      // Android has no `navigationType`, so a press counts as a redirect there until the first content has arrived.
      return isInnerFrame || handleNavigation(url, { isPressed: navigationType !== 'other' })
    },
    onLoadStart: () => {
      dispatch({ type: 'started' })
      if (isAndroid()) {
        // A script has changed the address, or Android shows its own page about a load that has failed.
        if (!isPending.current) return
        isPending.current = false
      }
      onLoadStart?.()
    },
    onHttpError: ({ nativeEvent }) => {
      errorStatus.current = nativeEvent.statusCode
    },
    onLoadEnd: ({ nativeEvent }) => {
      const httpStatus = errorStatus.current
      errorStatus.current = undefined
      isPending.current = false
      dispatch({ type: 'ended', httpStatus })
      const hasResponse = !('code' in nativeEvent)
      onLoadEnd?.(hasResponse && !isServerError(httpStatus))
    },
    onContentProcessDidTerminate: handleProcessEnd,
    onRenderProcessGone: handleProcessEnd,
  } satisfies NativeProps

  return { handleNavigation, listeners }
}
