/*
 * Makes the debug menu a modal screen: the component reports itself to the screen tracking by its
 * `componentId`, and its static options add a title and a close button.
 */
import { type Options, type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useModalScreen } from '../../navigation/screenTracking'
import { closeButton } from '../modals/closeButton'
import { DebugMenu } from './DebugMenu'

const DebugMenuScreen = ({ componentId }: ScreenProps) => {
  useModalScreen(componentId)
  return <DebugMenu />
}
DebugMenuScreen.options = {
  topBar: { title: { text: messages.debugMenu }, leftButtons: [closeButton('debug.menu.dismiss.modal')] },
} satisfies Options

export default DebugMenuScreen
