import { WebView, type WebViewProps } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { NavigationRouter } from '../../navigation/router'
import { useSelector } from '../../store/hooks'
import { selectAuthToken } from '../../store/slices/auth'
import { selectWebsiteURL } from '../../store/slices/config'
import { decideLoad, type PageView } from './decideLoad'
import { openPdf } from './openPdf'
import { useLeadOn } from './useLeadOn'
import { WebPageError } from './WebPageError'
import { addMobileAppQueryParam, getWebViewSource, tokenScript } from './webViewSource'

type Handled = 'source' | 'replaceLoad' | 'siteScript' | 'loading' | 'error'

interface Props extends Omit<WebViewProps, Handled>, Partial<Pick<PageView, 'leadsElsewhere'>> {
  /** The whole address of the page. */
  address: string
  /** For a screen that loads each page of the website itself. Without it, links lead on by themselves. */
  onNewPage?: (address: string) => void
  /** Whether the page on show may go there by itself. */
  keeps?: (url: URL, isRedirect: boolean) => boolean
  /** A redirect leads to a screen of the app or to another website, which opens next. */
  onRedirectedAway?: () => void
  /** Whether scripts of the page need the token, too. Otherwise only the request for the page carries it. */
  isTokenInPage?: boolean
  /** Whether the address says that the app shows the page. Otherwise only the request does. */
  namesApp?: boolean
}

const leadsElsewhere = (address: string) => NavigationRouter.shouldPerformAppNavigation({ id: address })

/** A page of the programme's website, which gets the token of the session. Where its links lead is decided by the app. */
export const SitePage = ({
  address,
  onNewPage,
  onRedirectedAway,
  isTokenInPage = false,
  namesApp = true,
  keeps = () => false,
  leadsElsewhere: leads = leadsElsewhere,
  ...page
}: Props) => {
  const token = useSelector(selectAuthToken)
  const websiteURL = useSelector(selectWebsiteURL)
  const leadOn = useLeadOn(address)

  const replaceLoad = (next: string, isRedirect: boolean) => {
    const view = { websiteURL, leadsElsewhere: leads, keeps: (url: URL) => keeps(url, isRedirect) }
    switch (decideLoad(next, view)) {
      case 'load':
        return undefined
      case 'router':
        return () =>
          leadOn(() => {
            if (isRedirect) onRedirectedAway?.()
            // Guidance may have opened above a page in a modal.
            NavigationRouter.navigateTo({ id: next }, { isFromOutside: true })
          })
      case 'pdf':
        return () => leadOn(() => void openPdf({ pathname: next }))
      case 'new page':
        return onNewPage && (() => onNewPage(next))
    }
  }

  return (
    <WebView
      {...page}
      source={getWebViewSource(namesApp ? addMobileAppQueryParam(address) : address, token, websiteURL)}
      siteScript={{ site: websiteURL, script: isTokenInPage ? tokenScript(token) : '' }}
      replaceLoad={replaceLoad}
      loading={<CenteredActivityIndicator size="large" />}
      error={<WebPageError address={address} />}
    />
  )
}
