import { useMessageText } from '@zelto/components/text/useMessageText'
import { type ScreenProps } from '@zelto/platform/navigation'
import { WebView } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { messages } from '@zelto/translations/messages'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { useAnyScreen } from '../../navigation/screenTracking'
import { useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { resolvePage } from './resolvePage'
import { trackedPage } from './trackedPage'
import { useTopBarTitle } from './useTopBarTitle'
import { WebPageError } from './WebPageError'

interface Props extends ScreenProps {
  url?: string
  label?: string
}

/** Any page, without a token. */
const WebviewScreen = ({ componentId, url = '/', label }: Props) => {
  useAnyScreen(componentId, trackedPage(url, label))
  useTopBarTitle(componentId, label)
  const name = useMessageText(messages.webPage)
  const websiteURL = useSelector(selectWebsiteURL)
  const address = resolvePage(url, websiteURL) ?? websiteURL
  return (
    <>
      {!label && <UnseenHeading message={messages.webPage} />}
      <WebView
        name={label || name}
        source={{ uri: address }}
        loading={<CenteredActivityIndicator size="large" />}
        error={<WebPageError address={address} />}
      />
    </>
  )
}
WebviewScreen.options = { topBar: { visible: true } }

export default WebviewScreen
