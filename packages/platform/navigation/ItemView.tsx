import { memo, useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from '../safeArea'
import { TAB_BAR_HEIGHT } from './constants'
import { DoublePressShield } from './DoublePressShield'
import { useDrawnTabs } from './drawnInAdvance'
import { type Item, selectedTabOf, type StackItem, type TabsItem } from './model'
import { Page } from './Page'
import { Panes } from './Panes'
import { Screens } from './Screens'
import { removeClosedScreen, useOptionsOf } from './shell'
import { SideMenu } from './SideMenu'
import { TabBar } from './TabBar'
import { TabBarSpace } from './TabBarSpace'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  tabBarSpace: { position: 'absolute', bottom: 0, left: 0, right: 0 },
})

const StackView = ({ stack, isVisible }: { stack: StackItem; isVisible: boolean }) => {
  const optionsOf = useOptionsOf()
  return (
    <View style={styles.fill}>
      <Screens
        items={stack.children}
        animation="slide"
        canSwipeBack={item => optionsOf(item).popGesture !== false}
        staysUpright={item => optionsOf(item).staysUpright === true}
        onClosed={removeClosedScreen}
      >
        {(item, index) => (
          <Page
            item={item}
            // A screen that is animating out (-1) was pushed before, and keeps its back button until it is gone.
            index={index < 0 ? 1 : index}
            isVisible={isVisible && index === stack.children.length - 1}
          />
        )}
      </Screens>
    </View>
  )
}

const TabsView = ({ tabs, isVisible }: { tabs: TabsItem; isVisible: boolean }) => {
  const optionsOf = useOptionsOf()
  const { bottom } = useSafeAreaInsets()
  const { bottomTabs } = optionsOf(tabs)
  const open = selectedTabOf(tabs)
  const top = open.kind === 'stack' ? open.children.at(-1)! : open
  const isBarVisibleByDefault = bottomTabs?.visible !== false
  const isBarVisible = optionsOf(top).bottomTabs?.visible ?? isBarVisibleByDefault

  const drawnTabs = useDrawnTabs(tabs, isVisible)
  const space = useMemo(
    () => ({ height: TAB_BAR_HEIGHT + bottom, isVisible: isBarVisibleByDefault }),
    [bottom, isBarVisibleByDefault],
  )
  return (
    <TabBarSpace.Provider value={space}>
      <View style={styles.fill}>
        <Panes
          panes={tabs.children
            .filter(({ key }) => drawnTabs.includes(key))
            .map(tab => ({
              key: tab.key,
              isOpen: tab === open,
              content: <ItemView item={tab} isVisible={isVisible && tab === open} />,
            }))}
        />
        <TabBar tabs={tabs} isVisible={isBarVisible} />
        <View style={[styles.tabBarSpace, { height: space.height }]} pointerEvents="box-none">
          <DoublePressShield key={String(isBarVisible)} />
        </View>
      </View>
    </TabBarSpace.Provider>
  )
}

const isOnFirstScreen = (item: Item): boolean =>
  item.kind === 'tabs'
    ? isOnFirstScreen(selectedTabOf(item))
    : item.kind !== 'stack' || item.children.length === 1

/** Renders any item of the state. Memoized, so that unchanged items aren't rendered again. */
export const ItemView = memo(({ item, isVisible }: { item: Item; isVisible: boolean }) => {
  if (item.kind === 'component') return <Page item={item} isVisible={isVisible} />
  if (item.kind === 'stack') return <StackView stack={item} isVisible={isVisible} />
  if (item.kind === 'tabs') return <TabsView tabs={item} isVisible={isVisible} />
  return (
    <SideMenu menu={item} isVisible={isVisible} canSwipe={isOnFirstScreen(item.center)}>
      <ItemView item={item.center} isVisible={isVisible} />
    </SideMenu>
  )
})
