import { getElementRect } from '@zelto/platform/elementRect'
import { type ReactNode, useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReserveRoomContext } from './ReserveRoomContext'
import { useIsNarrow } from './useIsNarrow'

/** Room below an open menu, for its shadow and for the scroll bar. */
const MENU_MARGIN = 24

/**
 * Makes tables scroll sideways in a narrow window, so that the page around them doesn't have to.
 *
 * Such an area cuts off what is lower than its bottom edge, also the menus of the tables. So each menu passes itself to
 * `reserveRoom`, which it gets from the context, and the area grows while the menu is open.
 */
export const SidewaysScroll = ({ label, children }: { label: string; children: ReactNode }) => {
  const isNarrow = useIsNarrow()
  const area = useRef<View>(null)

  // Memoized: React calls a new ref callback again, and that would never end, since each call sets the state.
  const [roomBelow, setRoomBelow] = useState(0)
  const reserveRoom = useCallback((openMenu: View | null) => {
    if (!openMenu || !area.current) return setRoomBelow(0)
    const areaBottom = getElementRect(area.current)?.bottom ?? 0
    const menuBottom = getElementRect(openMenu)?.bottom ?? 0
    setRoomBelow(Math.max(0, menuBottom + MENU_MARGIN - areaBottom))
  }, [])
  return (
    <View
      ref={area}
      {...(isNarrow && {
        // Not "region" or another role for which React Native creates a different HTML element: when the window gets narrow,
        // the tables would be mounted anew and lose their state.
        role: 'group',
        'aria-label': label,
        tabIndex: 0,
        style: [styles.scrolling, { paddingBottom: roomBelow }],
      })}
    >
      <ReserveRoomContext value={reserveRoom}>{children}</ReserveRoomContext>
    </View>
  )
}

const styles = StyleSheet.create({ scrolling: { overflowX: 'auto' } as object })
