import { dismissModal } from '@zelto/platform/navigation'
import { type WebViewHandle } from '@zelto/platform/webView'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type ScrollViewProps } from 'react-native'
import { ZELTO_WEBVIEW_SCREEN_ID } from '../../navigation/screenIds'
import { PullToReload } from './PullToReload'
import { SitePage } from './SitePage'
import { addMobileAppQueryParam } from './webViewSource'

const NEGATIVE_SCROLL = 'negative scroll'

/** Runs in the page. On iPhones, people can pull a page down beyond its top. If they do that far enough, the page's modal closes. */
const scrollWatcher = `
  window.addEventListener('scroll', () => {
    if (window.scrollY <= -150) window.ReactNativeWebView.postMessage('${NEGATIVE_SCROLL}');
  });
`

/** Makes addresses of the same page equal: with the parameter that the app adds, and without the part after "#". */
const normalizeAddress = (address: string) => addMobileAppQueryParam(address).replace(/#.*/s, '')

export interface LinkedPagesProps {
  ref?: Ref<WebViewHandle>
  /** What screen readers call the page. */
  name: string
  /** Whether the requests for the pages to which links lead also contain the session's token, like the request for the first page. */
  controlledNavigation?: boolean
  /** Whether people can pull the page down to reload it. */
  pullToRefreshEnabled?: boolean
  /** Props for the `ScrollView` that makes this possible. */
  scrollViewProps?: ScrollViewProps
  /** A script that runs in each page after it has loaded. */
  inlineJavascript?: string
  onMessage?: (text: string) => void
}

/** Shows the page with the `initialAddress`, and then those to which its links lead. */
export const LinkedPages = ({
  ref,
  initialAddress,
  name,
  controlledNavigation: sendsTokenToLinkedPages = true,
  pullToRefreshEnabled = false,
  scrollViewProps,
  inlineJavascript = '',
  onMessage,
}: LinkedPagesProps & { initialAddress: string }) => {
  const page = useRef<WebViewHandle>(null)
  useImperativeHandle(ref, () => page.current!)
  const [address, setAddress] = useState(initialAddress)

  const handleMessage = (text: string) => {
    // Outside of the modal, there is nothing to close.
    if (text.startsWith(NEGATIVE_SCROLL)) return void dismissModal(ZELTO_WEBVIEW_SCREEN_ID)
    try {
      onMessage?.(text)
    } catch (error) {
      console.warn(`Webview Error: ${String(error)}`)
    }
  }
  const view = (
    <SitePage
      // Each page gets a new web view, whose history is empty. So "back" never leads to pages that the app has already left.
      key={address}
      ref={page}
      name={name}
      address={address}
      script={inlineJavascript + scrollWatcher}
      mayLoadInPlace={({ href }) => normalizeAddress(href) === normalizeAddress(address)}
      // The request for a new `address` contains the session's token. Requests that the web view sends by itself don't.
      otherPages={sendsTokenToLinkedPages ? setAddress : 'webView'}
      onMessage={handleMessage}
    />
  )
  if (!pullToRefreshEnabled) return view
  return (
    <PullToReload isEnabled onReload={() => page.current?.reload()} scrollViewProps={scrollViewProps}>
      {view}
    </PullToReload>
  )
}
