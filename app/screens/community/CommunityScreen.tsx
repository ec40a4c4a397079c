import { type ScreenProps } from '@zelto/platform/navigation'
import { COMMUNITY_TAB } from '../../navigation/screenIds'
import { useMainScreen } from '../../navigation/screenTracking'
import { useAssistantButton } from '../assistant/useAssistantButton'
import { useMoreMenu } from '../menu/moreMenu'
import { type CommunityPlace } from './communityAddress'
import { CommunityWebview } from './CommunityWebview'

interface Props extends ScreenProps, CommunityPlace {
  /** Another value loads the same post or topic again. */
  randomizer?: string
}

/** The Community tab. Links to posts and topics open here as well, and pass their place as props. */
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
