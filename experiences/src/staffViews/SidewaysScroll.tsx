import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsNarrow } from './useIsNarrow'

const styles = StyleSheet.create({ scrolling: { overflowX: 'auto' } as object })

/** On a narrow window tables scroll sideways, and the page around them doesn't. */
export const SidewaysScroll = ({ label, children }: { label: string; children: ReactNode }) => (
  <View {...(useIsNarrow() && { role: 'region', 'aria-label': label, tabIndex: 0, style: styles.scrolling })}>
    {children}
  </View>
)
