import { NavBar } from '@zelto/components/tabs/NavBar'
import { getMessageId, type CatalogMessage } from '@zelto/utils/zeltoMessage'
import { View } from 'react-native'

const Spacer = () => <View style={{ width: 6 }} />

interface Props {
  navItems: CatalogMessage[]
  selectedNavItem: CatalogMessage
  onChangeTab: (id: string) => void
  isCompact?: boolean
  /** Scrolls back to the first tab each time that this value changes, in either direction. */
  resetNavBar?: boolean
}

/** The row of tabs above a list of content. */
export const NavControls = ({ selectedNavItem, isCompact, ...tabs }: Props) => (
  <NavBar
    {...tabs}
    initialSelectedTabId={getMessageId(selectedNavItem)}
    spacer={Spacer}
    showScrollButtons={false}
    intent="primary"
    padSides={isCompact}
  />
)
