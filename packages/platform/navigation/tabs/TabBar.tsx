import { memo, useContext, useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { animationDuration } from '../../animationDuration'
import { hasNativeDriver } from '../../name'
import { useSafeAreaInsets } from '../../safeArea'
import { useOptionsOf } from '../itemOptions'
import { selectedTabOf } from '../model/findItems'
import type { TabsItem } from '../model/items'
import { Region } from '../Region'
import { popToRoot, selectTab } from '../shell'
import { Tab } from './Tab'
import { TabBarHeight } from './TabBarHeight'

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  row: { flexDirection: 'row' },
})

/** Slides the bar down out of the window when it is hidden, and up again when it is shown. Returns the style for that. */
const useSlide = (isVisible: boolean, height: number) => {
  const hiddenPart = isVisible ? 0 : 1
  const [position] = useState(() => new Animated.Value(hiddenPart))
  useEffect(() => {
    Animated.timing(position, {
      toValue: hiddenPart,
      duration: animationDuration(200),
      useNativeDriver: hasNativeDriver,
    }).start()
  }, [position, hiddenPart])
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [0, height] })
  return { transform: [{ translateY }] }
}

/** The bar at the lower end of the window. A press on the selected tab returns to the tab's first screen. */
export const TabBar = memo(({ tabs, isVisible }: { tabs: TabsItem; isVisible: boolean }) => {
  const optionsOf = useOptionsOf()
  const { background, border, radius, shadow } = optionsOf(tabs).bottomTabs ?? {}
  const { bottom, left, right } = useSafeAreaInsets()
  // With the safe area below the bar, which `paddingBottom` keeps free.
  const height = useContext(TabBarHeight)
  const slide = useSlide(isVisible, height)
  const selectedTab = selectedTabOf(tabs)
  return (
    <Animated.View style={[styles.bar, slide]}>
      <Region isCovered={!isVisible}>
        <View
          role="tablist"
          style={[
            styles.row,
            {
              height,
              paddingBottom: bottom,
              paddingLeft: left,
              paddingRight: right,
              backgroundColor: background,
              borderTopWidth: border?.width ?? StyleSheet.hairlineWidth,
              borderColor: border?.color,
              borderTopLeftRadius: radius,
              borderTopRightRadius: radius,
              // Of a hidden bar, which waits right below the window, the shadow would still be in view.
              boxShadow: isVisible ? shadow : undefined,
            },
          ]}
        >
          {tabs.children.map((tab, index) => (
            <Tab
              key={tab.key}
              look={optionsOf(tab).bottomTab ?? {}}
              isSelected={tab === selectedTab}
              onPress={() => (tab === selectedTab ? void popToRoot(tab.id) : selectTab(tabs.key, index))}
            />
          ))}
        </View>
      </Region>
    </Animated.View>
  )
})
