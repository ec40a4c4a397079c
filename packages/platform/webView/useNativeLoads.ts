import { type RefObject, useRef } from 'react'
import type { WebViewProps as NativeProps } from 'react-native-webview'
import { isAndroid } from '../name'
import { hasPage, isServerError, type LoadEvent, type PageLoad } from './pageLoad'
import type { WebViewProps } from './types'
import { usePageRequests } from './usePageRequests'

// What `react-native-webview` reports (RNCWebViewImpl.m, RNCWebViewClient.java):
//
//                                iOS                        Android
// A page is requested            onLoadStart                -
// Its first content arrives      -                          onLoadStart
// The page has loaded            onLoadEnd                  onLoadEnd
// No server responds             onLoadEnd with a code      onLoadEnd, onLoadEnd with a code, onLoadStart
// The page scrolls to a "#"      onLoadStart                onLoadStart
// A script changes the address   -                          onLoadStart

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
  const { isRequestPending, endRequest, handleNavigation, onShouldStartLoadWithRequest } = usePageRequests({
    load,
    currentAddress,
    replaceLoad,
    onRedirectedAway: () => {
      dispatch({ type: 'redirectedAway' })
      // The native view doesn't report the end of a load that is refused.
      onLoadEnd?.(false)
    },
  })

  /** The HTTP status of the page that is arriving, if it is an error. */
  const errorStatus = useRef<number>(undefined)

  const handleProcessEnd = () => {
    dispatch({ type: 'processEnded' })
    if (!hasPage(load.state)) onLoadEnd?.(false)
  }

  const loadListeners = {
    onShouldStartLoadWithRequest,
    onLoadStart: () => {
      dispatch({ type: 'started' })
      // Nothing loads: the page scrolls or a script changes the address, or Android shows its own page about a failed load.
      if (!isRequestPending()) return
      // On Android the first content has arrived.
      if (isAndroid()) endRequest()
      onLoadStart?.()
    },
    onHttpError: ({ nativeEvent }) => {
      errorStatus.current = nativeEvent.statusCode
    },
    onLoadEnd: ({ nativeEvent }) => {
      const httpStatus = errorStatus.current
      errorStatus.current = undefined
      endRequest()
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
