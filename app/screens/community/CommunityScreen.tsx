import { type ScreenProps } from '@zelto/platform/navigation'
import { COMMUNITY_TAB } from '../../navigation/screenIds'
import { useMainScreen } from '../../navigation/screenTracking'
import { useAssistantButton } from '../assistant/useAssistantButton'
import { useMoreMenu } from '../menu/moreMenu'
import { type CommunityPlace } from './communityAddress'
import { CommunityWebview } from './CommunityWebview'

interface Props extends ScreenProps, CommunityPlace {
  randomizer?: string
}

/** The tab of the community. */
const CommunityScreen = ({ componentId, ...place }: Props) => {
  useMainScreen(componentId)
  useMoreMenu(componentId)
  useAssistantButton(componentId, COMMUNITY_TAB)
  return <CommunityWebview {...place} />
}
CommunityScreen.options = {
  topBar: { visible: false },
  sideMenu: { left: { visible: false } },
}

export default CommunityScreen
