import { useMemo } from 'react'
import { PanResponder } from 'react-native'
import { MENU_EDGE_WIDTH } from '../constants'
import { useItemOptions } from '../itemOptions'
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
  { dragTo, slideIntoPlace }: ReturnType<typeof useMenuPosition>,
) => {
  const { isOpen } = menu
  const canOpen = useItemOptions(menu).sideMenu?.openGesture === 'edge' && !canSwipeBack(menu)

  // A new responder would lose the swipe that is under way. So this list must only have what stays the same during a swipe. The
  // menu opens or closes at the end of one.
  return useMemo(() => {
    const positionAfter = (dx: number) => Math.min(1, Math.max(0, (isOpen ? 1 : 0) + dx / width))
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { moveX, dx, dy }) => {
        const isHorizontal = Math.abs(dx) > 8 && Math.abs(dx) > 2 * Math.abs(dy)
        if (!isHorizontal) return false
        const startX = moveX - dx
        return isOpen ? dx < 0 : canOpen && dx > 0 && startX < MENU_EDGE_WIDTH
      },
      onPanResponderMove: (_event, { dx }) => dragTo(positionAfter(dx)),
      onPanResponderRelease: (_event, { dx, vx }) => {
        const isFast = Math.abs(vx) > 0.3
        const opens = isFast ? vx > 0 : positionAfter(dx) > 0.5
        if (opens === isOpen) slideIntoPlace()
        else setMenuOpen(opens)
      },
      // The system has taken over the touch, for example for a gesture of its own.
      onPanResponderTerminate: slideIntoPlace,
    }).panHandlers
  }, [isOpen, canOpen, width, dragTo, slideIntoPlace])
}
