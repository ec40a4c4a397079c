import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { PageFrame } from './PageFrame'
import { replacementOf } from './replacementOf'
import type { WebViewHandle, WebViewProps } from './types'

export type { WebPageSource, WebViewHandle, WebViewProps } from './types'

const styles = StyleSheet.create({ view: { flex: 1 } })

export const WebView = ({ ref, source, replaceLoad, onCanGoBack, testID, ...frameProps }: WebViewProps) => {
  const frame = useRef<Pick<WebViewHandle, 'run'>>(null)
  const [{ uri, pages, count }, setShown] = useState({ uri: source.uri, pages: [source.uri], count: 0 })
  // Each page gets a new frame: one that goes on to another page would add to the history of the browser.
  const show = (newPages: string[]) => setShown({ uri: source.uri, pages: newPages, count: count + 1 })
  if (uri !== source.uri) show([...pages, source.uri])

  useImperativeHandle(ref, () => ({
    run: script => frame.current?.run(script),
    reload: () => show(pages),
    goBack: () => show(pages.slice(0, -1)),
  }))

  const canGoBack = pages.length > 1
  const tellCanGoBack = useEffectEvent((value: boolean) => onCanGoBack?.(value))
  useEffect(() => tellCanGoBack(canGoBack), [canGoBack])

  return (
    <View style={styles.view} testID={testID}>
      <PageFrame
        key={count}
        ref={frame}
        page={pages.at(-1)!}
        onLink={address => {
          const replacement = replacementOf(address, replaceLoad, false)
          if (replacement) replacement()
          else show([...pages, address])
        }}
        onRedirect={address => {
          const replacement = replacementOf(address, replaceLoad, true)
          replacement?.()
          if (replacement && canGoBack) show(pages.slice(0, -1))
          return !replacement
        }}
        {...frameProps}
      />
    </View>
  )
}
