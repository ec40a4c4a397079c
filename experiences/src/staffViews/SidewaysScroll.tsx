import { getElementRect } from '@zelto/platform/elementRect'
import { type ReactNode, useCallback, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { RoomBelow } from './RoomBelow'
import { useIsNarrow } from './useIsNarrow'

const styles = StyleSheet.create({ scrolling: { overflowX: 'auto' } as object })

/** For the shadow of a menu, and for the bar by which tables are scrolled. */
const MARGIN = 24

/**
 * On a narrow window tables scroll sideways, and the page around them doesn't. The role must not be one with an element of
 * its own, such as "region": the tables would start anew when the window gets narrow.
 */
export const SidewaysScroll = ({ label, children }: { label: string; children: ReactNode }) => {
  const isNarrow = useIsNarrow()
  const area = useRef<View>(null)
  const [room, setRoom] = useState(0)
  const makeRoom = useCallback((opened: View | null) => {
    if (!opened) return setRoom(0)
    const [end = 0, reached = 0] = [area.current!, opened].map(view => getElementRect(view)?.bottom)
    setRoom(Math.max(0, reached + MARGIN - end))
  }, [])
  return (
    <View
      ref={area}
      {...(isNarrow && {
        role: 'group',
        'aria-label': label,
        tabIndex: 0,
        style: [styles.scrolling, { paddingBottom: room }],
      })}
    >
      <RoomBelow value={makeRoom}>{children}</RoomBelow>
    </View>
  )
}
