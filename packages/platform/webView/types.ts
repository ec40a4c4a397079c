import type { ReactElement, Ref } from 'react'

export interface WebPageSource {
  uri: string
  /** Sent with the request for this address, but not with those that follow from the page. Browsers can't send any. */
  headers?: Record<string, string>
}

export interface WebViewHandle {
  /** Runs a script in the page that is on screen, even if that belongs to another site. */
  run: (script: string) => void
  reload: () => void
  goBack: () => void
}

/** The properties of `WebView`, which shows a web page within a screen. It fills its parent. */
export interface WebViewProps {
  ref?: Ref<WebViewHandle>
  /** The page's name for screen readers. */
  name: string
  /**
   * The page to load. Another address loads at once. If only the headers change, they are sent with the next load, so that the
   * person can go on using the page.
   */
  source: WebPageSource
  /**
   * Called before the page leads to another address, by a link, a new window or a redirect. Returns what to do instead of
   * loading that address here, or undefined to load it. `isRedirect`: the page before it had nothing to show.
   */
  replaceLoad?: (address: string, isRedirect: boolean) => (() => void) | undefined
  /** A script that runs in each page once it has loaded. */
  script?: string
  /**
   * A script that runs in the pages of this site alone, before their content loads. Another script also runs at once in the
   * page that is on screen.
   */
  siteScript?: { site: string; script: string }
  /** Called with each text that the page sends by `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void
  onLoadStart?: () => void
  /**
   * `hasLoaded` is false if the person sees the error instead, or something else has opened in place of the page. If there are
   * several calls for one load, the last one is right.
   */
  onLoadEnd?: (hasLoaded: boolean) => void
  /** Called with the address that is on screen, also when it is still the same. In a browser only local pages report it. */
  onAddress?: (address: string) => void
  /** Whether `goBack` has a page to return to. */
  onCanGoBack?: (canGoBack: boolean) => void
  /** Called with the distance from the top of the page when it is scrolled. Not in a browser. */
  onScroll?: (offsetY: number) => void
  /** Shown while the first page loads. */
  loading: ReactElement
  /** Shown instead of a page that couldn't be loaded. */
  error: ReactElement
  testID?: string
}
