import { WebPageFrame, type WebPageScreenProps } from './WebPageFrame'
import { ZeltoWebview } from './ZeltoWebview'

/** Shows a page of the programme's website for which the app has no screen of its own. */
const ZeltoWebviewScreen = (props: WebPageScreenProps) => (
  <WebPageFrame {...props}>{name => <ZeltoWebview url={props.url ?? '/'} name={name} />}</WebPageFrame>
)
ZeltoWebviewScreen.options = { topBar: { visible: true } }

export default ZeltoWebviewScreen
