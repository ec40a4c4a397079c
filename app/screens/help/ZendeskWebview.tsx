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

const SUBMIT_REQUEST = 'zendesk-submit-request'
const SUBMIT_REQUEST_PRESSED = `${SUBMIT_REQUEST}-click`

const SCRIPT = `
  document.getElementById('${SUBMIT_REQUEST}')?.addEventListener('click', event => {
    event.preventDefault()
    event.stopPropagation()
    ReactNativeWebView.postMessage('${SUBMIT_REQUEST_PRESSED}')
  }, true)
  ${hideSelectors(['header'])}
`

/** Hears what a page of the help centre says. A request is written in the browser, where the person is logged in there. */
export const onMessage = (text?: string) => {
  if (text === SUBMIT_REQUEST_PRESSED) void appSwitchToLink(SUPPORT_REQUEST_URL)
}

/** The help centre, first with its home page, and then with the page that was asked for. */
export const ZendeskWebview = ({ forwardedUrl }: { forwardedUrl: string }) => {
  const title = useMessageText(messages.supportCenter)
  const readsSpanish = useSelector(selectPreferredLanguage).startsWith('es')
  const view = useRef<WebViewHandle>(null)
  const [canGoBack, setCanGoBack] = useState(false)
  const [address, setAddress] = useState(HELP_CENTER_URL)
  const close = useCloseScreen()

  const forward = () => {
    if (forwardedUrl) setAddress(readsSpanish ? forwardedUrl.replace('/en-us', '/es-us') : forwardedUrl)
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
        script={SCRIPT}
        onMessage={onMessage}
        onLoadEnd={forward}
        onCanGoBack={setCanGoBack}
        loading={<CenteredActivityIndicator size="large" />}
        error={<WebPageError address={address} />}
      />
    </View>
  )
}
