/*
 * Renders the settings menu as a main screen: each render hands its `componentId` to
 * `useMainScreen`, and the static `options` give it a visible top bar with a title.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { SettingsMenu } from './SettingsMenu'

/** The screen with the patient's settings. */
const SettingsScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <SettingsMenu />
}
SettingsScreen.options = { topBar: { visible: true, title: { text: messages.settings } } }

export default SettingsScreen
