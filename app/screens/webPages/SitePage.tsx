import { WebView, type WebViewProps } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { NavigationRouter } from '../../navigation/router'
import { useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { decideLoad } from './decideLoad'
import { openPdf } from './openPdf'
import { useOpenFromPage } from './useOpenFromPage'
import { WebPageError } from './WebPageError'
import { addMobileAppQueryParam, getWebViewSource, tokenScript } from './webViewSource'

type OwnProps = 'source' | 'replaceLoad' | 'siteScript' | 'loading' | 'error'

interface Props extends Omit<WebViewProps, OwnProps> {
  /** The whole address of the page. */
  address: string
  /** Whether an address of the website belongs to this page, so that the web view loads it itself. By default none does. */
  mayLoadInPlace?: (url: URL, isRedirect: boolean) => boolean
  /**
   * What opens the other pages of the programme's website:
   *
   * - `webView`: this web view. The requests then lack the app's headers.
   * - `router`: the router, like a link outside of web pages.
   * - A function: called with the address. It has to pass that as the new `address`, which then loads with the app's headers.
   */
  otherPages?: 'webView' | 'router' | ((address: string) => void)
  /** Called when the page has redirected to something that the router opens. */
  onRedirectedAway?: () => void
  /** Whether scripts of the page need the session's token. By default, only the request for the page contains it. */
  isTokenInPage?: boolean
  /** Whether a parameter in the address tells the website that the app shows the page. A header says so in any case. */
  addsAppParameter?: boolean
}

/**
 * A page of the programme's website. The request for it contains the session's token, and the app decides what its links open:
 *
 * 1. Addresses that belong to the page (`mayLoadInPlace`) load in this web view.
 * 2. PDFs, screens of the app and other websites open outside of it.
 * 3. All other pages of the programme's website depend on `otherPages`.
 */
export const SitePage = ({
  address,
  mayLoadInPlace = () => false,
  otherPages = 'webView',
  onRedirectedAway,
  isTokenInPage = false,
  addsAppParameter = true,
  ...webViewProps
}: Props) => {
  const token = useSelector(selectAuthToken)
  const websiteURL = useSelector(selectWebsiteURL)
  const openFromPage = useOpenFromPage(address)

  /** Returns a function that opens the address elsewhere, or undefined if the web view loads it itself. */
  const replaceLoad = (linkedAddress: string, isRedirect: boolean) => {
    const decision = decideLoad(linkedAddress, {
      websiteURL,
      isHandledByRouter: id => otherPages === 'router' || NavigationRouter.shouldPerformAppNavigation({ id }),
      mayLoadInPlace: url => mayLoadInPlace(url, isRedirect),
    })
    switch (decision) {
      case 'load':
        return undefined
      case 'router':
        return () =>
          openFromPage(() => {
            if (isRedirect) onRedirectedAway?.()
            // As for a link from outside the app, guidance that has opened above this page stays open.
            NavigationRouter.navigateTo({ id: linkedAddress }, { isFromOutside: true })
          })
      case 'pdf':
        return () => openFromPage(() => void openPdf({ pathname: linkedAddress }))
      case 'new page':
        return typeof otherPages === 'function' ? () => otherPages(linkedAddress) : undefined
    }
  }

  return (
    <WebView
      {...webViewProps}
      source={getWebViewSource(
        addsAppParameter ? addMobileAppQueryParam(address) : address,
        token,
        websiteURL,
      )}
      siteScript={{ site: websiteURL, script: isTokenInPage ? tokenScript(token) : '' }}
      replaceLoad={replaceLoad}
      loading={<CenteredActivityIndicator size="large" />}
      error={<WebPageError address={address} />}
    />
  )
}
