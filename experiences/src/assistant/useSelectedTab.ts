import { useState } from 'react'
import { ALL_TAB, type AssistantNavItem } from './resultTabs'

/**
 * Returns the id of the selected tab above the results, its item, and a function that selects another tab. If a response comes
 * without the selected tab, "All" is selected instead, and stays selected for later responses.
 */
export const useSelectedTab = (initialTabId: string, navItems: AssistantNavItem[]) => {
  const [tabId, setTabId] = useState(initialTabId)
  const selectedNavItem = navItems.find(({ message }) => message.id === tabId)
  if (selectedNavItem) return { tabId, selectedNavItem, setTabId }
  // Makes React render the component again at once. What is returned here never becomes visible.
  setTabId(ALL_TAB)
  return { tabId: ALL_TAB, selectedNavItem: navItems[0]!, setTabId }
}
