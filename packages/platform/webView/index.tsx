import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { originOf } from '../links'
import { replacementOf } from './replacementOf'
import type { WebViewProps } from './types'

export type { WebPageSource, WebViewHandle, WebViewProps } from './types'

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: 'transparent' },
  error: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
})

// Each script has to end with a value that can be sent back.
const END = '\n;true;'

const onlyOn = ({ site, script }: NonNullable<WebViewProps['siteScript']>) =>
  `if (location.origin === ${JSON.stringify(originOf(site) ?? '')}) {\n${script}\n}${END}`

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
  onCanGoBack,
  onScroll,
  loading,
  error,
  testID,
}: WebViewProps) => {
  const view = useRef<NativeWebView<object>>(null)
  const address = useRef(source.uri)
  const hasLoaded = useRef(false)
  /** The first page has led elsewhere, and so there is nothing to show. */
  const [isLeftEmpty, setIsLeftEmpty] = useState(false)

  // Any other source would be loaded at once, also one that only has a newer token.
  const [load, setLoad] = useState({ source, count: 0 })
  if (load.source.uri !== source.uri) setLoad({ source, count: load.count })

  useImperativeHandle(ref, () => ({
    run: text => view.current?.injectJavaScript(text + END),
    reload: () => {
      if (hasLoaded.current && address.current !== source.uri) return view.current?.reload()
      // A new view sends the newest headers.
      hasLoaded.current = false
      setIsLeftEmpty(false)
      setLoad({ source, count: load.count + 1 })
    },
    goBack: () => view.current?.goBack(),
  }))

  const scriptOfSite = siteScript && onlyOn(siteScript)
  useEffect(() => {
    if (scriptOfSite) view.current?.injectJavaScript(scriptOfSite)
  }, [scriptOfSite])

  const mayLoad = (next: string) => {
    if (next === 'about:blank') return true
    const replacement = replacementOf(next, replaceLoad)
    if (!replacement) return true
    if (!hasLoaded.current) setIsLeftEmpty(true)
    // Android lets a load pass that isn't refused within 250 ms. So the answer comes first.
    setTimeout(replacement)
    return false
  }

  return (
    <View style={styles.view} testID={testID} aria-label={name}>
      <NativeWebView<object>
        key={load.count}
        ref={view}
        source={load.source}
        style={styles.view}
        // All addresses are decided on here, also those that the library would hand to the system by itself.
        originWhitelist={['*']}
        // A frame within the page may load what it likes.
        onShouldStartLoadWithRequest={({ url, isTopFrame }) => isTopFrame === false || mayLoad(url)}
        onOpenWindow={({ nativeEvent: { targetUrl } }) => {
          if (mayLoad(targetUrl))
            view.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)})${END}`)
        }}
        injectedJavaScript={script && script + END}
        injectedJavaScriptBeforeContentLoaded={scriptOfSite}
        onMessage={({ nativeEvent: { data } }) => onMessage?.(data)}
        onLoadStart={onLoadStart}
        onLoadEnd={({ nativeEvent }) => {
          hasLoaded.current = true
          // Only failures have a code.
          onLoadEnd?.(!('code' in nativeEvent))
        }}
        onNavigationStateChange={({ url, canGoBack }) => {
          address.current = url
          onCanGoBack?.(canGoBack)
        }}
        onScroll={({ nativeEvent: { contentOffset } }) => onScroll?.(contentOffset.y)}
        startInLoadingState
        renderLoading={() => loading}
        renderError={() => error}
        decelerationRate="normal"
      />
      {isLeftEmpty && <View style={styles.error}>{error}</View>}
    </View>
  )
}
