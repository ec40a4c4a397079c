import { useMemo } from 'react'
import { PanResponder } from 'react-native'
import { MENU_EDGE_WIDTH } from '../constants'
import { useOptionsOf } from '../itemOptions'
import { selectedTabOf } from '../model/findItems'
import type { MenuItem } from '../model/items'
import { setMenuOpen } from '../shell'
import type { useMenuPosition } from './useMenuPosition'

/** On a stack with several screens, a swipe from the left edge closes the top one. */
const canSwipeBack = ({ center }: MenuItem) => {
  const content = center.kind === 'tabs' ? selectedTabOf(center) : center
  return content.kind === 'stack' && content.children.length > 1
}

/**
 * Lets the side menu follow a finger: a swipe to the left closes it, and one from the left edge opens it, if the option
 * `openGesture` allows that. Returns the handlers for the view around the menu and its content.
 */
export const useMenuSwipe = (
  menu: MenuItem,
  width: number,
  { position, setMenuVisible, slideIntoPlace }: ReturnType<typeof useMenuPosition>,
) => {
  const { isOpen } = menu
  const canOpen = useOptionsOf()(menu).sideMenu?.openGesture === 'edge' && !canSwipeBack(menu)

  // A new responder would lose the swipe that is under way. During a swipe none of these dependencies changes, because the menu
  // only opens or closes at its end, and `useMenuPosition` memoizes the functions.
  return useMemo(() => {
    const positionAfter = (dx: number) => Math.min(1, Math.max(0, (isOpen ? 1 : 0) + dx / width))
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { moveX, dx, dy }) => {
        const isHorizontal = Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy)
        if (!isHorizontal) return false
        const startX = moveX - dx
        return isOpen ? dx < 0 : canOpen && dx > 0 && startX < MENU_EDGE_WIDTH
      },
      onPanResponderGrant: () => setMenuVisible(true),
      onPanResponderMove: (_event, { dx }) => position.setValue(positionAfter(dx)),
      onPanResponderRelease: (_event, { dx, vx }) => {
        const isFast = Math.abs(vx) > 0.3
        const opens = isFast ? vx > 0 : positionAfter(dx) > 0.5
        if (opens === isOpen) slideIntoPlace()
        else setMenuOpen(opens)
      },
      // The system has taken over the touch, for example for a gesture of its own.
      onPanResponderTerminate: slideIntoPlace,
    }).panHandlers
  }, [isOpen, canOpen, width, position, setMenuVisible, slideIntoPlace])
}
