// The web view of phones, by `react-native-webview`. Browsers have index.web.tsx instead.

import { useEffect, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { hasNativeView, showsError, usePageLoad } from './pageLoad'
import { withResult, wrapScript, wrapSiteScript } from './pageScripts'
import type { WebViewProps } from './types'
import { useNativeLoads } from './useNativeLoads'
import { usePageAddress } from './usePageAddress'
import { WhileLoading } from './WhileLoading'

export type { WebPageSource, WebViewHandle, WebViewProps } from './types'

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: 'transparent' },
  error: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})

/** A web page within a screen, as `WebViewProps` describes it. */
export const WebView = ({
  ref,
  name,
  source,
  replaceLoad,
  script,
  siteScript,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onAddress,
  onCanGoBack,
  onScroll,
  loading,
  error,
  testID,
}: WebViewProps) => {
  const nativeView = useRef<NativeWebView<object>>(null)
  const [load, dispatch] = usePageLoad(source)
  const { currentAddress, addressListeners } = usePageAddress({
    firstAddress: source.uri,
    onAddress,
    onCanGoBack,
  })
  const { handleNavigation, loadListeners } = useNativeLoads({
    load,
    dispatch,
    currentAddress,
    replaceLoad,
    onLoadStart,
    onLoadEnd,
  })

  const run = (text: string) => nativeView.current?.injectJavaScript(withResult(text))
  useImperativeHandle(ref, () => ({
    run,
    reload: () => {
      const isOnOtherPage = load.state === 'ended' && currentAddress.current !== source.uri
      if (isOnOtherPage) nativeView.current?.reload()
      // Replaces the native view by a new one, which sends the newest headers.
      else dispatch({ type: 'reloaded', source })
    },
    goBack: () => {
      dispatch({ type: 'wentBack' })
      nativeView.current?.goBack()
    },
  }))

  const wrappedSiteScript = siteScript && wrapSiteScript(siteScript)
  useEffect(() => {
    // For the page that is on screen already. The native view runs the script in each further page.
    if (wrappedSiteScript) nativeView.current?.injectJavaScript(wrappedSiteScript)
  }, [wrappedSiteScript])

  const errorView = <View style={styles.error}>{error}</View>
  return (
    <View style={styles.view} testID={testID} aria-label={name}>
      {hasNativeView(load.state) && (
        <NativeWebView<object>
          key={load.viewKey}
          {...loadListeners}
          {...addressListeners}
          ref={nativeView}
          source={load.source}
          style={styles.view}
          // Addresses that aren't listed here would open in other apps, without a call of `handleNavigation`.
          originWhitelist={['*']}
          onOpenWindow={({ nativeEvent: { targetUrl } }) => {
            if (handleNavigation(targetUrl, { isPressed: true }))
              run(`location.assign(${JSON.stringify(targetUrl)})`)
          }}
          injectedJavaScript={script && wrapScript(script)}
          injectedJavaScriptBeforeContentLoaded={wrappedSiteScript}
          onMessage={({ nativeEvent: { data } }) => onMessage?.(data)}
          onScroll={({ nativeEvent: { contentOffset } }) => onScroll?.(contentOffset.y)}
          startInLoadingState
          // The library shows these two while the first page loads, and if no server responds.
          renderLoading={() => (
            <WhileLoading loading={loading} error={errorView} onTimeout={() => onLoadEnd?.(false)} />
          )}
          renderError={() => errorView}
          // "normal" as a number: the library translates the word only on iOS, and Android would crash.
          decelerationRate={0.998}
        />
      )}
      {showsError(load.state) && errorView}
    </View>
  )
}
