import { isWindowMd, isWindowSm } from '@zelto/utils/windowSize'
import { type ReactNode } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'

const styles = StyleSheet.create({ scrolling: { overflowX: 'auto' } as object })

/** Whether a window is too narrow for tables. Large texts leave less room in it. */
export const useIsNarrow = () => {
  const window = useWindowDimensions()
  const width = window.width / window.fontScale
  return isWindowSm(width) || isWindowMd(width)
}

/** On a narrow window tables scroll sideways, and the page around them doesn't. */
export const SidewaysScroll = ({ label, children }: { label: string; children: ReactNode }) =>
  useIsNarrow() ? (
    <View role="region" aria-label={label} tabIndex={0} style={styles.scrolling}>
      {children}
    </View>
  ) : (
    children
  )
