import { dismissModal } from '@zelto/platform/navigation'
import { type WebViewHandle } from '@zelto/platform/webView'
import { type Ref, useImperativeHandle, useRef, useState } from 'react'
import { type ScrollViewProps } from 'react-native'
import { ZELTO_WEBVIEW_SCREEN_ID } from '../../navigation/screenIds'
import { useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { PullToReload } from './PullToReload'
import { resolvePage } from './resolvePage'
import { SitePage } from './SitePage'
import { WebPageError } from './WebPageError'
import { addMobileAppQueryParam } from './webViewSource'

const NEGATIVE_SCROLL = 'negative scroll'

/** Only a page that gives way can be pulled beyond its top, as on iOS. */
const scrollWatcher = `
  window.addEventListener('scroll', () => {
    if (window.scrollY <= -150) window.ReactNativeWebView.postMessage('${NEGATIVE_SCROLL}');
  });
`

/** Without the place in the page, and as the app asks for it. */
const pageOf = (address: string) => addMobileAppQueryParam(address).replace(/#.*/s, '')

interface Props {
  ref?: Ref<WebViewHandle>
  /** An address, or a path of the website. */
  url: string
  /** What screen readers call the page. */
  name: string
  /** Whether the app requests each page that a link leads to, with the token. Otherwise the page goes there by itself. */
  controlledNavigation?: boolean
  pullToRefreshEnabled?: boolean
  /** For what scrolls when the page is pulled down. */
  scrollViewProps?: ScrollViewProps
  /** Run in each page once it has loaded. */
  inlineJavascript?: string
  onMessage?: (text: string) => void
}

/** Any page of the website. Its links lead to the app's screens where there are some, and to a fresh page otherwise. */
export const ZeltoWebview = ({
  ref,
  url,
  name,
  controlledNavigation = true,
  pullToRefreshEnabled = false,
  scrollViewProps,
  inlineJavascript = '',
  onMessage,
}: Props) => {
  const websiteURL = useSelector(selectWebsiteURL)
  const page = useRef<WebViewHandle>(null)
  useImperativeHandle(ref, () => page.current!)
  const [shown, setShown] = useState({ url, address: resolvePage(url, websiteURL) })
  if (shown.url !== url) setShown({ url, address: resolvePage(url, websiteURL) })
  const { address } = shown
  if (!address) return <WebPageError address={websiteURL} />

  const hear = (text: string) => {
    if (text.startsWith(NEGATIVE_SCROLL)) return void dismissModal(ZELTO_WEBVIEW_SCREEN_ID)
    try {
      onMessage?.(text)
    } catch (error) {
      console.warn(`Webview Error: ${String(error)}`)
    }
  }
  const view = (
    <SitePage
      // The old page's history goes with it.
      key={address}
      ref={page}
      name={name}
      address={address}
      script={inlineJavascript + scrollWatcher}
      keeps={({ href }) => pageOf(href) === pageOf(address)}
      onNewPage={controlledNavigation ? next => setShown({ url, address: next }) : undefined}
      onMessage={hear}
    />
  )
  return pullToRefreshEnabled ? (
    <PullToReload isEnabled onReload={() => page.current?.reload()} scrollViewProps={scrollViewProps}>
      {view}
    </PullToReload>
  ) : (
    view
  )
}
