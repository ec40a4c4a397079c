import { ContentContainer } from '@zelto/theme/ContentContainer'
import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'

const styles = StyleSheet.create({ column: { alignSelf: 'center' } })

/** Limits the width of what the chat shows, and centres it in a wide window. */
export const ChatColumn = ({ children }: { children: ReactNode }) => (
  <ContentContainer maxWidth={MAX_CONTENT_WIDTH} style={styles.column}>
    {children}
  </ContentContainer>
)
