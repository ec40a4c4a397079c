import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsNarrow } from './useIsNarrow'

const styles = StyleSheet.create({ scrolling: { overflowX: 'auto' } as object })

/**
 * On a narrow window tables scroll sideways, and the page around them doesn't. The role must not be one with an element of
 * its own, such as "region": the tables would start anew when the window gets narrow.
 */
export const SidewaysScroll = ({ label, children }: { label: string; children: ReactNode }) => (
  <View {...(useIsNarrow() && { role: 'group', 'aria-label': label, tabIndex: 0, style: styles.scrolling })}>
    {children}
  </View>
)
