import { withoutSecrets } from '@zelto/platform/links'
import { type ScreenProps } from '@zelto/platform/navigation'
import { useAnyScreen } from '../../navigation/screenTracking'
import { ZendeskWebview } from './ZendeskWebview'

interface Props extends ScreenProps {
  /** A page of the help centre. Without it the home page stays. */
  forwardedUrl?: string
}

const ZendeskScreen = ({ componentId, forwardedUrl = '' }: Props) => {
  useAnyScreen(componentId, { forwardedUrl: withoutSecrets(forwardedUrl) })
  return <ZendeskWebview forwardedUrl={forwardedUrl} />
}
ZendeskScreen.options = { topBar: { visible: false } }

export default ZendeskScreen
