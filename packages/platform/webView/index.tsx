import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { WebView as NativeWebView } from 'react-native-webview'
import { whenOnShow } from '../appState'
import { originOf } from '../links'
import { isAndroid } from '../name'
import { replacementOf } from './replacementOf'
import type { WebViewProps } from './types'
import { WhileLoading } from './WhileLoading'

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
  onAddress,
  onCanGoBack,
  onScroll,
  loading,
  error,
  testID,
}: WebViewProps) => {
  const view = useRef<NativeWebView<object>>(null)
  const address = useRef(source.uri)
  /** Some page stands there, also while the next one is loading. */
  const hasPage = useRef(false)
  /** A page has come to its end in this view. */
  const hasLoaded = useRef(false)
  /** Nothing has come yet from the address that the screen wants. */
  const isFirstAnswer = useRef(true)
  /** A page was asked for, and nothing of it has come yet. */
  const isAwaited = useRef(true)
  /** What the server has answered to the load under way, if that is an error. */
  const httpError = useRef(0)
  const [hasFailed, setFailed] = useState(false)
  /** The system has ended the page's process, mostly to save memory. Android can't use its view any more. */
  const [hasEnded, setEnded] = useState(false)
  /** All that has come from this address is a refusal of the token, which mostly had run out. Nobody has typed anything yet. */
  const [isUnauthorized, setUnauthorized] = useState(false)

  // Any other source would be loaded at once, also one that only has a newer token.
  const [load, setLoad] = useState({ source, count: 0 })
  if (load.source.uri !== source.uri) {
    setLoad({ source, count: load.count + Number(hasEnded) })
    setFailed(false)
    setEnded(false)
  }
  useEffect(() => {
    isAwaited.current = true
    isFirstAnswer.current = true
  }, [load])

  const loadAnew = () => {
    // A new view sends the newest headers.
    hasPage.current = false
    hasLoaded.current = false
    setFailed(false)
    setEnded(false)
    setUnauthorized(false)
    setLoad({ source, count: load.count + 1 })
  }
  const loadAgain = useEffectEvent(loadAnew)
  useEffect(() => (hasEnded && hasLoaded.current ? whenOnShow(() => loadAgain()) : undefined), [hasEnded])
  const token = source.headers?.Authorization
  const hasNewToken = isUnauthorized && !!token && token !== load.source.headers?.Authorization
  useEffect(() => (hasNewToken ? whenOnShow(() => loadAgain()) : undefined), [hasNewToken])
  const end = () => {
    setEnded(true)
    if (hasLoaded.current) return
    // It would do so each time.
    setFailed(true)
    onLoadEnd?.(false)
  }

  useImperativeHandle(ref, () => ({
    run: text => view.current?.injectJavaScript(text + END),
    reload: () => {
      if (hasPage.current && !hasFailed && address.current !== source.uri) return view.current?.reload()
      loadAnew()
    },
    goBack: () => {
      // Without the view there is no page to go back to.
      if (!hasEnded) setFailed(false)
      view.current?.goBack()
    },
  }))

  const scriptOfSite = siteScript && onlyOn(siteScript)
  useEffect(() => {
    if (scriptOfSite) view.current?.injectJavaScript(scriptOfSite)
  }, [scriptOfSite])

  const mayLoad = (next: string, isPressed: boolean) => {
    const isRedirect = isAwaited.current && !isPressed
    // iOS also asks about the page that the screen itself wants.
    const isOwn = next === load.source.uri || next === 'about:blank'
    const replacement = isOwn ? undefined : replacementOf(next, replaceLoad, isRedirect)
    if (!replacement) {
      isAwaited.current = true
      return true
    }
    if (isRedirect) {
      // Nobody else tells that this load has ended.
      isAwaited.current = false
      if (!hasPage.current) setFailed(true)
      onLoadEnd?.(false)
    }
    // Android lets a load pass that isn't refused within 250 ms. So the answer comes first.
    setTimeout(replacement)
    return false
  }

  // The library would put it below the page.
  const failure = <View style={styles.error}>{error}</View>
  return (
    <View style={styles.view} testID={testID} aria-label={name}>
      {!hasEnded && (
        <NativeWebView<object>
          key={load.count}
          ref={view}
          source={load.source}
          style={styles.view}
          // All addresses are decided on here, also those that the library would hand to the system by itself.
          originWhitelist={['*']}
          // A frame within the page may load what it likes. Only iOS tells frames and presses apart.
          onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType = 'other' }) =>
            isTopFrame === false || mayLoad(url, navigationType !== 'other')
          }
          onOpenWindow={({ nativeEvent: { targetUrl } }) => {
            if (mayLoad(targetUrl, true))
              view.current?.injectJavaScript(`location.assign(${JSON.stringify(targetUrl)})${END}`)
          }}
          // In a block: on iOS a name that the page has, too, would be an error.
          injectedJavaScript={script && `{\n${script}\n}${END}`}
          injectedJavaScriptBeforeContentLoaded={scriptOfSite}
          onMessage={({ nativeEvent: { data } }) => onMessage?.(data)}
          onLoadStart={() => {
            setUnauthorized(false)
            // There it comes with the first content, on iOS with the request.
            if (isAndroid()) {
              // It also comes with the system's own page about a failed load, which has ended by then.
              if (!isAwaited.current) return
              isAwaited.current = false
              hasPage.current = true
            }
            onLoadStart?.()
          }}
          onHttpError={({ nativeEvent: { statusCode } }) => {
            httpError.current = statusCode
          }}
          onLoadEnd={({ nativeEvent }) => {
            if (httpError.current === 401 && isFirstAnswer.current) setUnauthorized(true)
            isFirstAnswer.current = false
            isAwaited.current = false
            hasPage.current = true
            hasLoaded.current = true
            const isRefused = httpError.current >= 500
            if (isRefused) setFailed(true)
            // Only failures have a code.
            onLoadEnd?.(!isRefused && !('code' in nativeEvent))
            httpError.current = 0
          }}
          onNavigationStateChange={({ url, canGoBack }) => {
            address.current = url
            onCanGoBack?.(canGoBack)
            if (!isAndroid()) onAddress?.(url)
          }}
          onLoadProgress={({ nativeEvent: { url } }) => {
            // There it also tells of pages that change their address by a script.
            if (isAndroid()) onAddress?.(url)
          }}
          onContentProcessDidTerminate={end}
          onRenderProcessGone={end}
          onScroll={({ nativeEvent: { contentOffset } }) => onScroll?.(contentOffset.y)}
          startInLoadingState
          renderLoading={() => (
            <WhileLoading loading={loading} error={failure} onLate={() => onLoadEnd?.(false)} />
          )}
          renderError={() => failure}
          // "normal". The library translates the word only on iOS, and Android would end the app.
          decelerationRate={0.998}
        />
      )}
      {hasFailed && failure}
    </View>
  )
}
