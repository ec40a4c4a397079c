import { useEffect, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { isFocusLost } from '../keyboardFocus'
import { focusPlace, followPlace } from '../keyboardFocus/followPlace'
import type { RegionProps } from './sharedTypes'

const styles = StyleSheet.create({
  // What waits outside the window, such as a hidden tab bar, must not make the page scrollable: a browser scrolls to
  // whatever gets the focus.
  region: { outlineStyle: 'solid', outlineWidth: 0, overflow: 'clip' } as unknown as ViewStyle,
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
})

/** Moves the keyboard focus into a region that comes to the top, and back to where it was when that region is gone. */
export const Region = ({ isCovered, isHidden, style, children }: RegionProps) => {
  const view = useRef<View>(null)
  const focusedBefore = useRef<HTMLElement | null>(null)

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    const { activeElement } = document
    if (isCovered && activeElement instanceof HTMLElement && element.contains(activeElement))
      focusedBefore.current = activeElement
    element.inert = isCovered
    // What was opened from it may also have removed it.
    if (!isCovered || !focusedBefore.current) return undefined
    return followPlace(focusedBefore.current, place => {
      focusedBefore.current = place
    })
  }, [isCovered])

  // Not in the layout effect, because `inert` must be set in all regions first.
  useEffect(() => {
    if (isCovered || !isFocusLost()) return
    const before = focusedBefore.current
    focusPlace(before?.isConnected ? before : (view.current as unknown as HTMLElement))
  }, [isCovered])

  // A hidden region stays in the layout, so that lists keep their size, their rows and their scroll position.
  // Without the role, a screen reader would say all that the region contains when it gets the focus.
  return (
    <View ref={view} role="group" tabIndex={-1} style={[style, styles.region, isHidden && styles.hidden]}>
      {children}
    </View>
  )
}
