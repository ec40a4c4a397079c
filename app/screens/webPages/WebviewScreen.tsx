/*
 * Resolves `url` to a whole address and loads it in a plain web view inside `WebPageFrame`. There
 * is no `replaceLoad` here, so `decideLoad` has no say in where links lead.
 */
import { WebView } from '@zelto/platform/webView'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { useSelector } from '../../store/hooks'
import { selectWebsiteURL } from '../../store/slices/config'
import { resolvePage } from './resolvePage'
import { WebPageError } from './WebPageError'
import { WebPageFrame, type WebPageScreenProps } from './WebPageFrame'

/** Shows any web page. The request doesn't contain the session's token. */
const WebviewScreen = (props: WebPageScreenProps) => {
  const websiteURL = useSelector(selectWebsiteURL)
  const address = resolvePage(props.url ?? '/', websiteURL) ?? websiteURL
  return (
    <WebPageFrame {...props}>
      {name => (
        <WebView
          name={name}
          source={{ uri: address }}
          loading={<CenteredActivityIndicator size="large" />}
          error={<WebPageError address={address} />}
        />
      )}
    </WebPageFrame>
  )
}
WebviewScreen.options = { topBar: { visible: true } }

export default WebviewScreen
