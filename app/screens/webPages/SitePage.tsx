import { WebView, type WebViewProps } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { NavigationRouter } from '../../navigation/router'
import { useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { decideLoad, type PageView } from './decideLoad'
import { openPdf } from './openPdf'
import { useOpenFromPage } from './useOpenFromPage'
import { WebPageError } from './WebPageError'
import { addMobileAppQueryParam, getWebViewSource, tokenScript } from './webViewSource'

type OwnProps = 'source' | 'replaceLoad' | 'siteScript' | 'loading' | 'error'

interface Props extends Omit<WebViewProps, OwnProps>, Partial<Pick<PageView, 'isHandledByRouter'>> {
  /** The whole address of the page. */
  address: string
  /**
   * Called with the address of another page of the website. The screen then changes `address`. Without this prop, the web view goes
   * to other pages by itself, and the app's headers are missing in those requests.
   */
  onNewPage?: (address: string) => void
  /** Whether the web view may load this address itself. By default it never may. */
  mayLoadInPlace?: (url: URL, isRedirect: boolean) => boolean
  /** Called when the page has redirected to something that opens elsewhere. */
  onRedirectedAway?: () => void
  /** Whether scripts of the page need the session's token. By default, only the request for the page contains it. */
  isTokenInPage?: boolean
  /** Whether a parameter in the address tells the website that the app shows the page. A header says so in any case. */
  addsAppParameter?: boolean
}

const opensElsewhere = (address: string) => NavigationRouter.shouldPerformAppNavigation({ id: address })

/** A page of the programme's website. The request for it contains the session's token, and the app decides what its links open. */
export const SitePage = ({
  address,
  onNewPage,
  onRedirectedAway,
  isTokenInPage = false,
  addsAppParameter = true,
  mayLoadInPlace = () => false,
  isHandledByRouter = opensElsewhere,
  ...webViewProps
}: Props) => {
  const token = useSelector(selectAuthToken)
  const websiteURL = useSelector(selectWebsiteURL)
  const openFromPage = useOpenFromPage(address)

  /** Returns a function that opens the address elsewhere, or undefined if the web view loads it itself. */
  const replaceLoad = (next: string, isRedirect: boolean) => {
    const decision = decideLoad(next, {
      websiteURL,
      isHandledByRouter,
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
            NavigationRouter.navigateTo({ id: next }, { isFromOutside: true })
          })
      case 'pdf':
        return () => openFromPage(() => void openPdf({ pathname: next }))
      case 'new page':
        return onNewPage && (() => onNewPage(next))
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
