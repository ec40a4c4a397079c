// The web view in a browser, which shows each page in an iframe. Phones have index.tsx instead.

import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { findReplacement } from './findReplacement'
import { PageFrame } from './PageFrame'
import type { WebViewHandle, WebViewProps } from './types'
import { usePageHistory } from './usePageHistory'

export type { WebPageSource, WebViewHandle, WebViewProps } from './types'

const styles = StyleSheet.create({ view: { flex: 1 } })

/** A web page within a screen, as `WebViewProps` describes it. */
export const WebView = ({ ref, source, replaceLoad, onCanGoBack, testID, ...frameProps }: WebViewProps) => {
  const frame = useRef<Pick<WebViewHandle, 'run'>>(null)
  const { address, frameKey, canGoBack, open, reload, goBack } = usePageHistory(source.uri)

  useImperativeHandle(ref, () => ({ run: script => frame.current?.run(script), reload, goBack }))
  const reportCanGoBack = useEffectEvent((value: boolean) => onCanGoBack?.(value))
  useEffect(() => void reportCanGoBack(canGoBack), [canGoBack])

  const openLink = (linkAddress: string) => {
    const openElsewhere = findReplacement(linkAddress, { replaceLoad, isRedirect: false })
    if (openElsewhere) openElsewhere()
    else open(linkAddress)
  }

  const acceptRedirect = (newAddress: string) => {
    const openElsewhere = findReplacement(newAddress, { replaceLoad, isRedirect: true })
    if (!openElsewhere) return true
    openElsewhere()
    // If this is the first page, it stays, and `PageFrame` covers it with the screen's `error`.
    goBack()
    return false
  }

  return (
    <View style={styles.view} testID={testID}>
      <PageFrame
        key={frameKey}
        ref={frame}
        address={address}
        onLink={openLink}
        acceptRedirect={acceptRedirect}
        {...frameProps}
      />
    </View>
  )
}
