/*
 * Gives its children the scrolling frame that the profile and its editors share. Taps on buttons
 * inside still work while the keyboard is open, instead of only closing it.
 */
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ScreenWidth } from '../../components/layout/ScreenWidth'

/**
 * `flexGrow` lets short content fill the page, while longer content can still scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', paddingTop: Sizes.GUTTER_SIZE, paddingBottom: Space[4] },
})

/** The layout of the profile and of its editors: a column that scrolls. */
export const ProfilePage = ({ children }: { children: ReactNode }) => (
  <ScrollView
    automaticallyAdjustKeyboardInsets
    keyboardShouldPersistTaps="handled"
    style={styles.page}
    contentContainerStyle={styles.content}
  >
    <ScreenWidth>{children}</ScreenWidth>
  </ScrollView>
)
