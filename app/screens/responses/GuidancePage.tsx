import { useAnnouncedPage } from '@zelto/platform/announcements'
import { moveFocus } from '@zelto/platform/keyboardFocus'
import { Theme } from '@zelto/theme/theme'
import { type ReactNode, useEffect, useRef } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: Theme.backgroundColor,
    // Without these two, browsers draw an outline around the whole page while it has the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})

/**
 * The page around guidance about dangerous glucose. Screen readers read it at once.
 */
export const GuidancePage = ({ children }: { children: ReactNode }) => {
  const page = useRef<View>(null)
  // The page may replace a form whose button has just been pressed. Without this, nothing would have the focus.
  useEffect(() => moveFocus(page.current), [])
  return (
    <View ref={page} collapsable={false} tabIndex={-1} {...useAnnouncedPage(page)} style={styles.page}>
      {children}
    </View>
  )
}
