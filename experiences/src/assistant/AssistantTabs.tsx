import { designTokens } from '@zelto/tokens/designTokens'
import { useState } from 'react'
import { View } from 'react-native'
import { NavControls } from '../discover/NavControls'
import { type AssistantNavItem } from './resultTabs'

interface Props {
  searchTerm: string
  navItems: AssistantNavItem[]
  selectedNavItem: AssistantNavItem
  onChangeTab: (id: string) => void
}

/** The tabs above the assistant's results. When the person empties the search field, they scroll back to the first tab. */
export const AssistantTabs = ({ searchTerm, ...tabs }: Props) => {
  const [lastTerm, setLastTerm] = useState(searchTerm)
  // `NavControls` scrolls back each time that this value changes, no matter to which one.
  const [resetNavBar, setResetNavBar] = useState(false)
  if (searchTerm !== lastTerm) {
    setLastTerm(searchTerm)
    if (!searchTerm) setResetNavBar(!resetNavBar)
  }
  return (
    <View style={{ borderBottomWidth: 2, borderBottomColor: designTokens.primitives.color.carbonGray300 }}>
      <NavControls {...tabs} isCompact resetNavBar={resetNavBar} />
    </View>
  )
}
