import { memo, useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from '../safeArea'
import { TAB_BAR_HEIGHT } from './constants'
import { type Item, openTab, type StackItem, type TabsItem } from './model'
import { Page } from './Page'
import { Panes } from './Panes'
import { Screens } from './Screens'
import { closeAsSystemDid, useOptionsOf } from './shell'
import { SideMenu } from './SideMenu'
import { TabBar } from './TabBar'
import { TabBarSpace } from './TabBarSpace'

const fill = { flex: 1 }

const StackView = ({ stack, isInSight }: { stack: StackItem; isInSight: boolean }) => {
  const optionsOf = useOptionsOf()
  return (
    <View style={fill}>
      <Screens
        items={stack.children}
        arrival="slide"
        canSwipeBack={item => optionsOf(item).popGesture !== false}
        onClosed={closeAsSystemDid}
      >
        {(item, place) => (
          <Page
            item={item}
            // One that is on its way out was pushed, and keeps its back button until it has gone.
            place={place < 0 ? 1 : place}
            isInSight={isInSight && place === stack.children.length - 1}
          />
        )}
      </Screens>
    </View>
  )
}

const TabsView = ({ tabs, isInSight }: { tabs: TabsItem; isInSight: boolean }) => {
  const optionsOf = useOptionsOf()
  const { bottom } = useSafeAreaInsets()
  const { bottomTabs } = optionsOf(tabs)
  const open = openTab(tabs)
  const top = open.kind === 'stack' ? open.children.at(-1)! : open
  const isBarWanted = bottomTabs?.visible !== false
  const isBarVisible = optionsOf(top).bottomTabs?.visible ?? isBarWanted

  // A tab that has been open once stays; the rest may follow as soon as the first one stands.
  const [opened, setOpened] = useState([open.key])
  if (!opened.includes(open.key)) setOpened([...opened, open.key])
  const [isFirstThere, setFirstThere] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setFirstThere(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  const areAllMade = isFirstThere && bottomTabs?.attach === 'afterInitialTab'

  const space = useMemo(
    () => ({ height: TAB_BAR_HEIGHT + bottom, isVisible: isBarWanted }),
    [bottom, isBarWanted],
  )
  return (
    <TabBarSpace.Provider value={space}>
      <View style={fill}>
        <Panes
          panes={tabs.children
            .filter(({ key }) => areAllMade || opened.includes(key))
            .map(tab => ({
              key: tab.key,
              isOpen: tab === open,
              content: <ItemView item={tab} isInSight={isInSight && tab === open} />,
            }))}
        />
        <TabBar tabs={tabs} isVisible={isBarVisible} />
      </View>
    </TabBarSpace.Provider>
  )
}

const isAtStart = (item: Item): boolean =>
  item.kind === 'tabs' ? isAtStart(openTab(item)) : item.kind !== 'stack' || item.children.length === 1

/** Draws any part of the tree. A part that hasn't changed isn't drawn again. */
export const ItemView = memo(({ item, isInSight }: { item: Item; isInSight: boolean }) => {
  if (item.kind === 'component') return <Page item={item} isInSight={isInSight} />
  if (item.kind === 'stack') return <StackView stack={item} isInSight={isInSight} />
  if (item.kind === 'tabs') return <TabsView tabs={item} isInSight={isInSight} />
  return (
    <SideMenu menu={item} isInSight={isInSight} canSwipe={isAtStart(item.center)}>
      <ItemView item={item.center} isInSight={isInSight} />
    </SideMenu>
  )
})
