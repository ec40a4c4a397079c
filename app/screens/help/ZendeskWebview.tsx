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

/** The button "Submit a request" in the pages of the help centre. */
const REQUEST_BUTTON_ID = 'zendesk-submit-request'
const REQUEST_BUTTON_PRESSED = `${REQUEST_BUTTON_ID}-click`

/** Runs in each page of the help centre. */
const PAGE_SCRIPT = `
  document.getElementById('${REQUEST_BUTTON_ID}')?.addEventListener('click', event => {
    event.preventDefault()
    event.stopPropagation()
    ReactNativeWebView.postMessage('${REQUEST_BUTTON_PRESSED}')
  }, true)
  ${hideSelectors(['header'])}
`

/** Opens the request form in the phone's browser, where the person may be logged in to the help centre. */
export const onMessage = (text?: string) => {
  if (text === REQUEST_BUTTON_PRESSED) void appSwitchToLink(SUPPORT_REQUEST_URL)
}

/** Shows the help centre: its home page, or the page `forwardedUrl`, from which the back button leads to the home page. */
export const ZendeskWebview = ({ forwardedUrl }: { forwardedUrl: string }) => {
  const title = useMessageText(messages.supportCenter)
  const readsSpanish = useSelector(selectPreferredLanguage).startsWith('es')
  const view = useRef<WebViewHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  const [hasOpenedHomePage, setHasOpenedHomePage] = useState(false)
  const close = useCloseScreen()

  const forwardedPage = readsSpanish ? forwardedUrl.replace('/en-us', '/es-us') : forwardedUrl
  // The home page opens first, so that it is in the web view's history.
  const address = forwardedPage && hasOpenedHomePage ? forwardedPage : HELP_CENTER_URL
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
        onLoadEnd={() => setHasOpenedHomePage(true)}
        onCanGoBack={setCanGoBack}
        loading={<CenteredActivityIndicator size="large" />}
        error={<WebPageError address={address} />}
      />
    </View>
  )
}
