import type { ReactNode } from 'react'
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { MENU_EDGE_WIDTH } from '../constants'
import { DoublePressShield } from '../DoublePressShield'
import { escapeKey } from '../escapeKey'
import { useItemOptions } from '../itemOptions'
import type { MenuItem } from '../model/items'
import { Region } from '../Region'
import { setMenuOpen } from '../shell'
import { MenuScreen } from './MenuScreen'
import { useMenuPosition } from './useMenuPosition'
import { useMenuSwipe } from './useMenuSwipe'

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shade: { backgroundColor: '#00000066' },
  panel: { position: 'absolute', top: 0, bottom: 0, left: 0 },
})

const closeOnEscape = escapeKey(() => setMenuOpen(false))

/** Leaves a part of the content visible beside the menu, also after the phone was rotated. A press there closes the menu. */
const useMenuWidth = (chosenWidth: number | undefined) => {
  const { width: windowWidth } = useWindowDimensions()
  const usualWidth = Math.min(320, windowWidth * 0.85)
  return Math.min(chosenWidth ?? usualWidth, windowWidth - MENU_EDGE_WIDTH)
}

interface Props {
  menu: MenuItem
  /** Whether the menu and its content are the top screen. */
  isVisible: boolean
  /** What the menu lies over. */
  children: ReactNode
}

/** Renders a side menu, which slides in over its content. */
export const SideMenu = ({ menu, isVisible, children }: Props) => {
  const { isOpen } = menu
  const { sideMenu, words } = useItemOptions(menu)
  const width = useMenuWidth(sideMenu?.left?.width)
  const menuPosition = useMenuPosition(isOpen)
  const { position, isOffscreen } = menuPosition
  const swipeHandlers = useMenuSwipe(menu, width, menuPosition)

  const translateX = position.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] })
  return (
    <View style={styles.fill} {...swipeHandlers} {...closeOnEscape}>
      <Region isCovered={isOpen} style={styles.fill}>
        {children}
      </Region>
      <Region isCovered={!isOpen} isHidden={isOffscreen} style={StyleSheet.absoluteFill}>
        <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: position }]}>
          <Pressable
            role="button"
            aria-label={words?.closeMenu}
            testID="close-menu"
            // Only beside the menu: assistive technology presses the middle of a button, and would hit the menu instead.
            style={[styles.fill, { marginLeft: width }]}
            onPress={() => setMenuOpen(false)}
          />
        </Animated.View>
        <Animated.View style={[styles.panel, { width, transform: [{ translateX }] }]}>
          <MenuScreen menu={menu} isOffscreen={isOffscreen} isVisible={isVisible} />
        </Animated.View>
      </Region>
      {/* Each time the menu opens or closes, a new shield keeps a double press from hitting what is there then. */}
      <DoublePressShield key={String(isOpen)} />
    </View>
  )
}
