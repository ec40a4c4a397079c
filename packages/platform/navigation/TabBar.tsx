/*
 * Draws the row of tabs at the bottom and slides it out of sight when a screen hides it. The bar
 * holds no selection itself: the last entry of the tabs' `history` is the index of the open one. A
 * press goes to the shell, whose changed state comes back through `tabs`. Hiding moves the bar and
 * covers its region, but keeps it mounted.
 */
import { memo, useEffect, useState } from 'react'
import { Animated, Image, Pressable, StyleSheet, Text, View } from 'react-native'
import { animationDuration } from '../animationDuration'
import { controlRole } from '../controlRole'
import { hasNativeDriver } from '../name'
import { useSafeAreaInsets } from '../safeArea'
import { TAB_BAR_HEIGHT } from './constants'
import type { TabsItem } from './model'
import { Region } from './Region'
import { popToRoot, selectTab, useOptionsOf } from './shell'
import { tabKeyboardProps } from './tabKeyboardProps'
import type { Options } from './types'

const styles = StyleSheet.create({
  bar: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  row: { flexDirection: 'row', height: TAB_BAR_HEIGHT },
  // What the labels leave of the row is shared evenly.
  tab: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 'auto',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 2,
  },
  pressed: { opacity: 0.6 },
  icon: { width: 26, height: 26 },
  hidden: { display: 'none' },
  dot: { position: 'absolute', top: 6, left: '50%', marginLeft: 10 },
})

/**
 * Gets its look from the `bottomTab` options alone and doesn't know its index, so `TabBar` decides
 * what a press does.
 */
const Tab = ({
  options: { bottomTab = {} },
  isOpen,
  onPress,
}: {
  options: Options
  isOpen: boolean
  onPress: () => void
}) => {
  // What remains in `font` becomes the label's style. An option that isn't about the font has to
  // be taken out by name here, as `hardwareBack` is, or it would end up in that style.
  const {
    text,
    icon,
    selectedIcon,
    iconInsets,
    color,
    selectedColor,
    testID,
    dot,
    hardwareBack: _back,
    ...font
  } = bottomTab
  const images = [icon, selectedIcon].filter(image => image !== undefined)
  // Given both images, an open tab shows index 1 and a closed one index 0. Given one, the index is
  // 0 either way, so it serves both states. Given none, the result doesn't matter, because nothing
  // is mapped.
  const shown = isOpen ? images.length - 1 : 0
  return (
    <Pressable
      role={controlRole('tab')}
      aria-selected={isOpen}
      testID={testID}
      style={({ pressed }) => [styles.tab, pressed && styles.pressed]}
      onPress={onPress}
      {...tabKeyboardProps(isOpen)}
    >
      {/* Both are there from the start: a browser that has gone offline could no longer load the other one. */}
      {images.map((image, index) => (
        <Image
          key={index}
          source={image}
          style={[styles.icon, iconInsets, index !== shown && styles.hidden]}
          resizeMode="contain"
          alt=""
          aria-hidden
        />
      ))}
      <Text
        numberOfLines={1}
        maxFontSizeMultiplier={1.2}
        style={[font, { color: isOpen ? selectedColor : color }]}
      >
        {text}
      </Text>
      {dot?.visible ? (
        <View
          testID={testID && `${testID}-dot`}
          role={dot.label ? 'img' : undefined}
          aria-label={dot.label}
          style={[
            styles.dot,
            { width: dot.size, height: dot.size, borderRadius: dot.size, backgroundColor: dot.color },
          ]}
        />
      ) : null}
    </Pressable>
  )
}

/**
 * `memo` spares the bar a render when its parent renders with the same `tabs` and `isVisible`.
 * Changes that reach it through its own hooks still render it.
 */
export const TabBar = memo(({ tabs, isVisible }: { tabs: TabsItem; isVisible: boolean }) => {
  const optionsOf = useOptionsOf()
  const { bottom, left, right } = useSafeAreaInsets()
  const { background, border } = optionsOf(tabs).bottomTabs ?? {}
  // Includes the inset below, which the row fills with padding. The same sum is the distance for
  // hiding: with an inset of 34, the bar moves down by `TAB_BAR_HEIGHT` + 34, so no strip of it
  // remains.
  const height = TAB_BAR_HEIGHT + bottom
  // An empty history gives undefined, which equals no index, so no tab is shown as open.
  const open = tabs.history.at(-1)

  // 0 is visible, 1 is hidden.
  const [hideProgress] = useState(() => new Animated.Value(isVisible ? 0 : 1))
  // The value starts where `isVisible` puts it, so the first run has no distance to cover. Later
  // runs start from wherever the bar is at that moment, also in the middle of a slide.
  useEffect(() => {
    Animated.timing(hideProgress, {
      toValue: isVisible ? 0 : 1,
      duration: animationDuration(200),
      useNativeDriver: hasNativeDriver,
    }).start()
  }, [hideProgress, isVisible])

  return (
    <Animated.View
      style={[
        styles.bar,
        {
          transform: [
            { translateY: hideProgress.interpolate({ inputRange: [0, 1], outputRange: [0, height] }) },
          ],
        },
      ]}
    >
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
            },
          ]}
        >
          {tabs.children.map((tab, index) => (
            <Tab
              key={tab.key}
              options={optionsOf(tab)}
              isOpen={index === open}
              // Pressing the open tab returns to its first screen.
              onPress={() => (index === open ? void popToRoot(tab.id) : selectTab(tabs, index))}
            />
          ))}
        </View>
      </Region>
    </Animated.View>
  )
})
