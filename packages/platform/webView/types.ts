import type { ReactElement, Ref } from 'react'

export interface WebPageSource {
  uri: string
  /** Sent with the first request of this address. A browser can't send them. */
  headers?: Record<string, string>
}

export interface WebViewHandle {
  /** Runs a script in the page on show, whichever that is. */
  run: (script: string) => void
  reload: () => void
  goBack: () => void
}

/** A web page within a screen. It fills its parent. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  /** What a screen reader calls it. */
  name: string
  /** A new address loads it. New headers for the same address wait for its next load, so that the page on show stays. */
  source: WebPageSource
  /**
   * Asked whenever the page leads to an address: by a link, a new window, or a redirect before there is anything to see.
   * Gives what to do in place of the load, or nothing if it may load here.
   */
  replaceLoad?: (address: string, isRedirect: boolean) => (() => void) | undefined
  /** Run in each page once it has loaded. */
  script?: string
  /** Run before the content of each page of this site, and of no other, and in the page on show when it changes. */
  siteScript?: { site: string; script: string }
  /** What the page has said by `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void
  onLoadStart?: () => void
  onLoadEnd?: (hasLoaded: boolean) => void
  /** The address on show, each time that it may have changed. In a browser only local pages tell it. */
  onAddress?: (address: string) => void
  /** Whether `goBack` has somewhere to go. */
  onCanGoBack?: (canGoBack: boolean) => void
  /** How far the page is scrolled. Browsers don't tell. */
  onScroll?: (offsetY: number) => void
  /** Shown while a page loads. */
  loading: ReactElement
  /** Shown in place of a page that couldn't be loaded. */
  error: ReactElement
  testID?: string
}
