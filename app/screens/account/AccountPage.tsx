import { scrollBehavior } from '@zelto/platform/keyboard'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { flexGrow: 1 },
  column: { justifyContent: 'center', gap: 30, paddingVertical: Space[7] },
})

/** The layout of the screens for passwords and new accounts: a scrolling column, which the keyboard doesn't cover. */
export const AccountPage = ({ children }: { children: ReactNode }) => (
  <ScrollView {...scrollBehavior()} style={styles.page} contentContainerStyle={styles.content}>
    <ContentColumn style={styles.column}>{children}</ContentColumn>
  </ScrollView>
)
