import { withoutSecrets } from '@zelto/platform/links'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useMainOrModalScreen } from '../../navigation/screenTracking'
import { ZendeskWebview } from './ZendeskWebview'

interface Props extends ScreenProps {
  /** The address of a page of the help centre. Without it, the screen shows the home page. */
  forwardedUrl?: string
}

/** The help centre, with articles about the programme and its devices. */
const ZendeskScreen = ({ componentId, forwardedUrl = '' }: Props) => {
  useMainOrModalScreen(componentId, { forwardedUrl: withoutSecrets(forwardedUrl) })
  return <ZendeskWebview forwardedUrl={forwardedUrl} />
}
ZendeskScreen.options = { topBar: { visible: false } }

export default ZendeskScreen
