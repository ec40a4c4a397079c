// The web view in a browser, which shows each page in an iframe. Phones have index.tsx instead.

import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { findReplacement } from './findReplacement'
import { PageFrame } from './PageFrame'
import type { WebViewHandle, WebViewProps } from './types'

export type { WebPageSource, WebViewHandle, WebViewProps } from './types'

const styles = StyleSheet.create({ view: { flex: 1 } })

export const WebView = ({ ref, source, replaceLoad, onCanGoBack, testID, ...frameProps }: WebViewProps) => {
  const frame = useRef<Pick<WebViewHandle, 'run'>>(null)
  /** `pages` has the address on screen as its last element, and before it those that `goBack` returns to. */
  const [{ sourceUri, pages, frameKey }, setHistory] = useState({
    sourceUri: source.uri,
    pages: [source.uri],
    frameKey: 0,
  })
  // Another key makes a new frame. If one frame loaded several pages, the browser's own back button would go through them.
  const showPages = (newPages: string[]) =>
    setHistory({ sourceUri: source.uri, pages: newPages, frameKey: frameKey + 1 })
  if (sourceUri !== source.uri) showPages([...pages, source.uri])

  const canGoBack = pages.length > 1
  const goBack = () => {
    if (canGoBack) showPages(pages.slice(0, -1))
  }
  useImperativeHandle(ref, () => ({
    run: script => frame.current?.run(script),
    reload: () => showPages(pages),
    goBack,
  }))
  const reportCanGoBack = useEffectEvent((value: boolean) => onCanGoBack?.(value))
  useEffect(() => void reportCanGoBack(canGoBack), [canGoBack])

  const openLink = (address: string) => {
    const openElsewhere = findReplacement(address, { replaceLoad, isRedirect: false })
    if (openElsewhere) openElsewhere()
    else showPages([...pages, address])
  }
  const acceptRedirect = (address: string) => {
    const openElsewhere = findReplacement(address, { replaceLoad, isRedirect: true })
    if (!openElsewhere) return true
    openElsewhere()
    // Without a page to go back to, the frame stays and shows the error.
    goBack()
    return false
  }
  return (
    <View style={styles.view} testID={testID}>
      <PageFrame
        key={frameKey}
        ref={frame}
        address={pages.at(-1)!}
        onLink={openLink}
        acceptRedirect={acceptRedirect}
        {...frameProps}
      />
    </View>
  )
}
