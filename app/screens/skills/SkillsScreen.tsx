/*
 * Makes the skills page a main screen with a titled top bar, and hands down `componentId`, which
 * the page needs to record clicks.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { SkillsHomePage } from './SkillsHomePage'

const SkillsScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <SkillsHomePage componentId={componentId} />
}
SkillsScreen.options = { topBar: { visible: true, title: { text: messages.skills } } }

export default SkillsScreen
