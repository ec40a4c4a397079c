import { StyleSheet, View, type ViewStyle } from 'react-native'
import { useRegionFocus } from './focus/useRegionFocus'
import type { RegionProps } from './sharedTypes'

const styles = StyleSheet.create({
  // Clips what waits outside of the window, such as a hidden tab bar. Without that, the page could be scrolled to it, and a
  // browser does so if something there gets the focus.
  region: { outlineStyle: 'solid', outlineWidth: 0, overflow: 'clip' } as unknown as ViewStyle,
  // Not `display: none`: lists would lose their size and scroll position.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle,
})

/**
 * A part of the app that can be covered or hidden as a whole, and then can't be used, not even by keyboard or screen reader.
 */
export const Region = ({ isCovered = false, isHidden = false, style, children }: RegionProps) => {
  const view = useRegionFocus(!isCovered && !isHidden)
  return (
    // Without a role, a screen reader would read everything in the region when the region itself gets the focus.
    <View ref={view} role="group" tabIndex={-1} style={[style, styles.region, isHidden && styles.hidden]}>
      {children}
    </View>
  )
}
