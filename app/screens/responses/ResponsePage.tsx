import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import FooterBar from '../../components/layout/FooterBar'
import { MAX_CONTENT_WIDTH, ScreenWidthProvider } from '../../components/layout/ScreenWidth'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { flexGrow: 1, alignItems: 'center' },
  column: { flexGrow: 1, paddingVertical: Space[7] },
  footer: { justifyContent: 'center' },
  buttons: { flex: 1, maxWidth: MAX_CONTENT_WIDTH, flexDirection: 'row', gap: Space[4] },
})

interface Props {
  /** One or more buttons, which share the width. */
  footer: ReactNode
  children?: ReactNode
}

/** What opens after a reading: a page that scrolls, above its buttons. */
export const ResponsePage = ({ footer, children }: Props) => (
  <View style={styles.page}>
    <ScreenWidthProvider>
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <ContentContainer maxWidth={MAX_CONTENT_WIDTH} style={styles.column}>
          {children}
        </ContentContainer>
      </ScrollView>
    </ScreenWidthProvider>
    <FooterBar style={styles.footer}>
      <View style={styles.buttons}>{footer}</View>
    </FooterBar>
  </View>
)
