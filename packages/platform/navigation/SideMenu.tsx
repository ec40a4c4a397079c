import { type ReactNode, useCallback, useEffect, useMemo, useState } from 'react'
import { Animated, PanResponder, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { hasNativeDriver } from '../name'
import type { MenuItem } from './model'
import { inMotion } from './motion'
import { Page } from './Page'
import { Region } from './Region'
import { openMenu, useOptionsOf } from './shell'

const EDGE = 24
const styles = StyleSheet.create({
  fill: { flex: 1 },
  shade: { backgroundColor: '#00000066' },
  panel: { position: 'absolute', top: 0, bottom: 0, left: 0 },
})

/** The panel over its shade, beside what it belongs to. Opened by a swipe from the edge too, where the options say so. */
export const SideMenu = ({
  menu,
  isInSight,
  canSwipe,
  children,
}: {
  menu: MenuItem
  isInSight: boolean
  /** Whether a swipe from the edge is free, and doesn't close a screen. */
  canSwipe: boolean
  children: ReactNode
}) => {
  const { sideMenu, words } = useOptionsOf()(menu)
  const window = useWindowDimensions()
  const width = sideMenu?.left?.width ?? Math.min(320, window.width * 0.85)
  const opensByEdge = sideMenu?.openGesture === 'edge' && canSwipe

  const { isOpen } = menu
  // 0 is closed, 1 is open.
  const [progress] = useState(() => new Animated.Value(isOpen ? 1 : 0))
  const [isDrawn, setDrawn] = useState(isOpen)
  if (isOpen && !isDrawn) setDrawn(true)
  // The panel is made when it is first wanted, and stays.
  const [isMade, setMade] = useState(isDrawn)
  if (isDrawn && !isMade) setMade(true)

  const settle = useCallback(
    (open: boolean) =>
      Animated.timing(progress, {
        toValue: open ? 1 : 0,
        duration: inMotion(220),
        useNativeDriver: hasNativeDriver,
      }).start(({ finished }) => {
        if (finished && !open) setDrawn(false)
      }),
    [progress],
  )
  useEffect(() => settle(isOpen), [isOpen, settle])

  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_event, { x0, dx, dy }) =>
          Math.abs(dx) > 8 &&
          Math.abs(dx) > 2 * Math.abs(dy) &&
          (isOpen ? dx < 0 : opensByEdge && x0 < EDGE && dx > 0),
        onPanResponderGrant: () => setDrawn(true),
        onPanResponderMove: (_event, { dx }) =>
          progress.setValue(Math.min(1, Math.max(0, (isOpen ? 1 : 0) + dx / width))),
        onPanResponderRelease: (_event, { dx, vx }) => {
          const opens = Math.abs(vx) > 0.3 ? vx > 0 : (isOpen ? 1 : 0) + dx / width > 0.5
          if (opens === isOpen) settle(isOpen)
          else openMenu(opens)
        },
        onPanResponderTerminate: () => settle(isOpen),
      }),
    [isOpen, opensByEdge, progress, settle, width],
  )

  return (
    <View style={styles.fill} {...swipe.panHandlers}>
      <Region isCovered={isOpen} style={styles.fill}>
        {children}
      </Region>
      <Region isCovered={!isOpen} isHidden={!isDrawn} style={StyleSheet.absoluteFill}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: progress }]}>
          <Pressable
            role="button"
            aria-label={words?.closeMenu}
            testID="close-menu"
            style={styles.fill}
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
          {isMade ? <Page item={menu.left} isInSight={isInSight && isOpen} /> : null}
        </Animated.View>
      </Region>
    </View>
  )
}
