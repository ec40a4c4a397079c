/*
 * Registers the page with screen tracking under its component id and leaves all content to
 * HrLoveView. The navigation options supply the title.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { HrLoveView } from './HrLoveView'

const HrLoveScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <HrLoveView />
}
HrLoveScreen.options = { topBar: { visible: true, title: { text: messages.hrLoveTitle } } }

export default HrLoveScreen
