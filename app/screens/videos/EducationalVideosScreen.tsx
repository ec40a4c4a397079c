/*
 * Puts the video list on a screen with a titled top bar, and gives the screen's component id to
 * the screen tracking when it renders.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useMainScreen } from '../../navigation/screenTracking'
import { EducationalVideoList } from './EducationalVideoList'

const EducationalVideosScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  return <EducationalVideoList />
}
EducationalVideosScreen.options = { topBar: { visible: true, title: { text: messages.educationalVideos } } }

export default EducationalVideosScreen
