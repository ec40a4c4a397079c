import { Space } from '@zelto/theme/space'
import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { ScrollingPage } from '../../components/layout/ScrollingPage'

const styles = StyleSheet.create({
  column: { justifyContent: 'center', gap: 30, paddingVertical: Space[7] },
})

/** The layout of the screens for passwords and new accounts: a scrolling column, which the keyboard doesn't cover. */
export const AccountPage = ({ children }: { children: ReactNode }) => (
  <ScrollingPage>
    <ContentColumn style={styles.column}>{children}</ContentColumn>
  </ScrollingPage>
)
