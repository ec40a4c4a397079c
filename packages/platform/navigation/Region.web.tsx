import { useEffect, useLayoutEffect, useRef } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { isFocusLost } from '../keyboardFocus'
import { focusPlace, followPlace } from './followPlace'
import { frontRegion } from './frontRegion'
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
  const lastFocused = useRef<HTMLElement | null>(null)

  // Not only when the region is covered: the focus may then be in a menu that is above it already.
  useEffect(() => {
    const element = view.current as unknown as HTMLElement
    const remember = ({ target }: FocusEvent) => {
      lastFocused.current = target as HTMLElement
    }
    // A field of a new screen may have taken it already.
    const { activeElement } = document
    if (element.contains(activeElement)) lastFocused.current = activeElement as HTMLElement
    element.addEventListener('focusin', remember)
    return () => element.removeEventListener('focusin', remember)
  }, [])

  useLayoutEffect(() => {
    const element = view.current as unknown as HTMLElement
    element.inert = isCovered
    // What was opened from there may also remove it.
    if (!isCovered || !lastFocused.current) return undefined
    return followPlace(lastFocused.current, place => {
      lastFocused.current = place
    })
  }, [isCovered])

  // Not in the layout effect, because `inert` must be set in all regions first.
  useEffect(() => {
    if (isCovered) return
    const element = view.current as unknown as HTMLElement
    // The effects of the regions within it run first.
    if (!element.contains(frontRegion.current ?? null)) frontRegion.current = element
    const before = lastFocused.current
    if (isFocusLost()) focusPlace(before?.isConnected ? before : element, element)
  }, [isCovered])

  // A hidden region stays in the layout, so that lists keep their size, their rows and their scroll position.
  // Without the role, a screen reader would say all that the region contains when it gets the focus.
  return (
    <View ref={view} role="group" tabIndex={-1} style={[style, styles.region, isHidden && styles.hidden]}>
      {children}
    </View>
  )
}
