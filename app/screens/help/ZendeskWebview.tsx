import { useMessageText } from '@zelto/components/text/useMessageText'
import { useCloseScreen } from '@zelto/platform/navigation'
import { WebView, type WebViewHandle } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { messages } from '@zelto/translations/messages'
import { HELP_CENTER_URL, SUPPORT_REQUEST_URL } from '@zelto/utils/helpCenterUrl'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { BackButton, PANavigationBar } from '../../components/layout/PANavigationBar'
import { appSwitchToLink } from '../../navigation/appSwitchToLink'
import { useSelector } from '../../store/hooks'
import { selectPreferredLanguage } from '../../store/slices/user'
import { WebPageError } from '../webPages/WebPageError'
import { hideSelectors } from '../webPages/webViewSource'

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: 'white' } })

/** The id of the button "Submit a request" in the pages of the help centre. */
const SUBMIT_REQUEST_ID = 'zendesk-submit-request'
const SUBMIT_REQUEST_PRESSED = `${SUBMIT_REQUEST_ID}-click`

/**
 * Runs in each page: reports a press on that button to `onMessage` instead of following it, and hides the page's own header.
 */
const PAGE_SCRIPT = `
  document.getElementById('${SUBMIT_REQUEST_ID}')?.addEventListener('click', event => {
    event.preventDefault()
    event.stopPropagation()
    ReactNativeWebView.postMessage('${SUBMIT_REQUEST_PRESSED}')
  }, true)
  ${hideSelectors(['header'])}
`

/** Opens the form for a request in the phone's browser, where the person may be logged in to the help centre. */
export const onMessage = (text?: string) => {
  if (text === SUBMIT_REQUEST_PRESSED) void appSwitchToLink(SUPPORT_REQUEST_URL)
}

/**
 * Shows the help centre: its English home page, or the page with the address `forwardedUrl`. The home page loads first in any case, so
 * that the back button leads from the other page to the home page.
 */
export const ZendeskWebview = ({ forwardedUrl }: { forwardedUrl: string }) => {
  const title = useMessageText(messages.supportCenter)
  const readsSpanish = useSelector(selectPreferredLanguage).startsWith('es')
  const view = useRef<WebViewHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  const [address, setAddress] = useState(HELP_CENTER_URL)
  const close = useCloseScreen()

  /** Called after each load. Only the first call has an effect, because the address stays the same afterwards. */
  const openForwardedPage = () => {
    if (!forwardedUrl) return
    // The links in the app lead to the English pages. The Spanish ones have the same addresses, but for this part.
    setAddress(readsSpanish ? forwardedUrl.replace('/en-us', '/es-us') : forwardedUrl)
  }
  return (
    <View style={styles.screen}>
      <PANavigationBar
        label={title}
        left={<BackButton onPress={() => (canGoBack ? view.current?.goBack() : close())} />}
      />
      <WebView
        ref={view}
        testID="zendesk-webview"
        name={title}
        source={{ uri: address }}
        script={PAGE_SCRIPT}
        onMessage={onMessage}
        onLoadEnd={openForwardedPage}
        onCanGoBack={setCanGoBack}
        loading={<CenteredActivityIndicator size="large" />}
        error={<WebPageError address={address} />}
      />
    </View>
  )
}
