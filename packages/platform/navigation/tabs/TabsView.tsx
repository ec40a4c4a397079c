/*
 * Renders the tabs that `useMountedTabs` returns as panes, of which only the selected one is open,
 * and lays the tab bar over them. One height, computed here, sizes the area of the shield and
 * reaches the bar and the pages through `TabBarHeight`. The options of the top screen, not of the
 * tabs item, decide whether the bar shows.
 */
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from '../../safeArea'
import { TAB_BAR_HEIGHT } from '../constants'
import { DoublePressShield } from '../DoublePressShield'
import { useItemOptions } from '../itemOptions'
import { selectedTabOf, topScreenOf } from '../model/findItems'
import type { TabsItem } from '../model/items'
import { Page } from '../page/Page'
import { StackView } from '../stack/StackView'
import { Panes } from './Panes'
import { TabBar } from './TabBar'
import { TabBarHeight } from './TabBarHeight'
import { useMountedTabs } from './useMountedTabs'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  barArea: { position: 'absolute', bottom: 0, left: 0, right: 0 },
})

/** Renders the selected tab, and the tab bar over its lower end. */
export const TabsView = ({ tabs, isVisible }: { tabs: TabsItem; isVisible: boolean }) => {
  const selectedTab = selectedTabOf(tabs)
  const mountedTabs = useMountedTabs(tabs, isVisible)
  // Only an explicit `false` hides the bar. A screen without the option keeps it.
  const isBarVisible = useItemOptions(topScreenOf(tabs)).bottomTabs?.visible !== false
  const height = TAB_BAR_HEIGHT + useSafeAreaInsets().bottom

  const renderTab = (tab: TabsItem['children'][number]) => {
    // Mounted tabs stay rendered after another one is selected, so each must be told that it is
    // out of view.
    const isTabVisible = isVisible && tab === selectedTab
    return tab.kind === 'stack' ? (
      <StackView stack={tab} isVisible={isTabVisible} />
    ) : (
      <Page item={tab} isVisible={isTabVisible} />
    )
  }
  return (
    <TabBarHeight.Provider value={height}>
      <View style={styles.fill}>
        <Panes
          panes={mountedTabs.map(tab => ({
            key: tab.key,
            isOpen: tab === selectedTab,
            content: renderTab(tab),
          }))}
        />
        <TabBar tabs={tabs} isVisible={isBarVisible} />
        <View style={[styles.barArea, { height }]} pointerEvents="box-none">
          {/* Each time the bar appears or disappears, a new shield keeps a double press from hitting what is there then. */}
          <DoublePressShield key={String(isBarVisible)} />
        </View>
      </View>
    </TabBarHeight.Provider>
  )
}
