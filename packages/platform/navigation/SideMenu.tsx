import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react'
import { Animated, PanResponder, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { animationDuration } from '../animationDuration'
import { hasNativeDriver } from '../name'
import { DoublePressShield } from './DoublePressShield'
import { useDrawnInAdvance } from './drawnInAdvance'
import { escapeKey } from './escapeKey'
import type { MenuItem } from './model'
import { Page } from './Page'
import { Region } from './Region'
import { openMenu, useOptionsOf } from './shell'

/** A swipe from here opens the menu. */
export const MENU_EDGE_WIDTH = 24
const styles = StyleSheet.create({
  fill: { flex: 1 },
  shade: { backgroundColor: '#00000066' },
  panel: { position: 'absolute', top: 0, bottom: 0, left: 0 },
})

const closingKey = escapeKey(() => openMenu(false))

/** Renders the content, and the menu above it. With `openGesture: "edge"`, a swipe from the edge opens the menu too. */
export const SideMenu = ({
  menu,
  isVisible,
  canSwipe,
  children,
}: {
  menu: MenuItem
  isVisible: boolean
  /** False while a swipe from the edge closes a screen instead. */
  canSwipe: boolean
  children: ReactNode
}) => {
  const { sideMenu, words } = useOptionsOf()(menu)
  const window = useWindowDimensions()
  // Part of the content stays visible, also after a turn of the phone: a press there closes the menu.
  const width = Math.min(
    sideMenu?.left?.width ?? Math.min(320, window.width * 0.85),
    window.width - MENU_EDGE_WIDTH,
  )
  const opensBySwipe = sideMenu?.openGesture === 'edge' && canSwipe

  const { isOpen } = menu
  // 0 is closed, 1 is open.
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0))
  const [isPanelVisible, setPanelVisible] = useState(isOpen)
  if (isOpen && !isPanelVisible) setPanelVisible(true)
  // The menu's screen is mounted in advance, or else when the menu is first opened, and stays mounted.
  const [isMounted, setMounted] = useState(isPanelVisible)
  useDrawnInAdvance(isMounted || !isVisible ? undefined : menu.key, () => setMounted(true))
  if (isPanelVisible && !isMounted) setMounted(true)

  const animateTo = useCallback(
    (open: boolean) =>
      Animated.timing(progress, {
        toValue: open ? 1 : 0,
        duration: animationDuration(220),
        useNativeDriver: hasNativeDriver,
      }).start(({ finished }) => {
        if (finished && !open) setPanelVisible(false)
      }),
    [progress],
  )
  useEffect(() => animateTo(isOpen), [isOpen, animateTo])

  const swipe = useMemo(() => {
    // The gesture itself knows it only once it is taken.
    let startX = 0
    return PanResponder.create({
      onStartShouldSetPanResponderCapture: ({ nativeEvent }) => {
        startX = nativeEvent.pageX
        return false
      },
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > 8 &&
        Math.abs(dx) > 2 * Math.abs(dy) &&
        (isOpen ? dx < 0 : opensBySwipe && startX < MENU_EDGE_WIDTH && dx > 0),
      onPanResponderGrant: () => setPanelVisible(true),
      onPanResponderMove: (_event, { dx }) =>
        progress.setValue(Math.min(1, Math.max(0, (isOpen ? 1 : 0) + dx / width))),
      onPanResponderRelease: (_event, { dx, vx }) => {
        const opens = Math.abs(vx) > 0.3 ? vx > 0 : (isOpen ? 1 : 0) + dx / width > 0.5
        if (opens === isOpen) animateTo(isOpen)
        else openMenu(opens)
      },
      onPanResponderTerminate: () => animateTo(isOpen),
    })
  }, [isOpen, opensBySwipe, progress, animateTo, width])

  return (
    <View style={styles.fill} {...swipe.panHandlers} {...closingKey}>
      <Region isCovered={isOpen} style={styles.fill}>
        {children}
      </Region>
      <Region isCovered={!isOpen} isHidden={!isPanelVisible} style={StyleSheet.absoluteFill}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: progress }]}>
          <Pressable
            role="button"
            aria-label={words?.closeMenu}
            testID="close-menu"
            // Assistive technology presses the middle of a control: it mustn't lie below the menu.
            style={[styles.fill, { marginLeft: width }]}
            onPress={() => openMenu(false)}
          />
        </Animated.View>
        <Animated.View
          style={[
            styles.panel,
            {
              width,
              transform: [
                { translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] }) },
              ],
            },
          ]}
        >
          {isMounted ? <Page item={menu.left} isVisible={isVisible && isOpen} /> : null}
        </Animated.View>
      </Region>
      <DoublePressShield key={String(isOpen)} />
    </View>
  )
}
