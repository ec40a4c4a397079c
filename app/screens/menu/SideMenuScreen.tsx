import { type ScreenProps } from '@zelto/platform/navigation'
import { MoreMenuContents } from './MoreMenuContents'
import { useSideMenuScreen } from './useSideMenuScreen'

/** The side menu for patients. It leads to all screens that have no tab. */
const SideMenuScreen = ({ componentId }: ScreenProps) => {
  useSideMenuScreen(componentId)
  return <MoreMenuContents componentId={componentId} />
}
SideMenuScreen.options = { topBar: { visible: false } }

export default SideMenuScreen
