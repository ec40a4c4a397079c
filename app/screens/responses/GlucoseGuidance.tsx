import { moveFocus } from '@zelto/platform/keyboardFocus'
import { useIsUsable } from '@zelto/platform/navigation'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { Theme } from '@zelto/theme/theme'
import { type ReactNode, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { BANNER_HEIGHT } from './ResponsePage'

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: BANNER_HEIGHT,
    backgroundColor: Theme.backgroundColor,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})

/** Shows what to do about dangerous glucose, as long as the programme doesn't say it. */
export const GlucoseGuidance = ({ children }: { children: ReactNode }) => {
  const page = useRef<View>(null)
  // The pressed button has gone, and the focus with it.
  useEffect(() => moveFocus(page.current), [])
  return (
    <View ref={page} collapsable={false} tabIndex={-1} role="alert" style={styles.page}>
      {children}
      {/* Its button scrolls along, so it may be anywhere. */}
      {useIsUsable() && <LatePressShield />}
    </View>
  )
}
