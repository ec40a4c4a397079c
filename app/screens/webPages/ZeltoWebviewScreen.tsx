import { useMessageText } from '@zelto/components/text/useMessageText'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { UnseenHeading } from '../../components/text/UnseenHeading'
import { useAnyScreen } from '../../navigation/screenTracking'
import { trackedPage } from './trackedPage'
import { useTopBarTitle } from './useTopBarTitle'
import { ZeltoWebview } from './ZeltoWebview'

interface Props extends ScreenProps {
  url?: string
  label?: string
}

/** A page of the website that the app has no screen of its own for. */
const ZeltoWebviewScreen = ({ componentId, url = '/', label }: Props) => {
  useAnyScreen(componentId, trackedPage(url, label))
  useTopBarTitle(componentId, label)
  const name = useMessageText(messages.webPage)
  return (
    <>
      {!label && <UnseenHeading message={messages.webPage} />}
      <ZeltoWebview url={url} name={label || name} />
    </>
  )
}
ZeltoWebviewScreen.options = { topBar: { visible: true } }

export default ZeltoWebviewScreen
