import { WebPageFrame, type WebPageScreenProps } from './WebPageFrame'
import { ZeltoWebview } from './ZeltoWebview'

/** A page of the website that the app has no screen of its own for. */
const ZeltoWebviewScreen = (props: WebPageScreenProps) => (
  <WebPageFrame {...props}>{name => <ZeltoWebview url={props.url ?? '/'} name={name} />}</WebPageFrame>
)
ZeltoWebviewScreen.options = { topBar: { visible: true } }

export default ZeltoWebviewScreen
