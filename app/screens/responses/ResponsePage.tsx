import { useAnnounced } from '@zelto/platform/announcements'
import { useIsUsable } from '@zelto/platform/navigation'
import { LatePressShield } from '@zelto/platform/navigation/LatePressShield'
import { ContentContainer } from '@zelto/theme/ContentContainer'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { Children, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import FooterBar from '../../components/layout/FooterBar'
import { MAX_CONTENT_WIDTH, ScreenWidthProvider } from '../../components/layout/ScreenWidth'

/** At the top a banner says for some seconds that the reading was sent. It must not cover the text. */
export const BANNER_HEIGHT = 96

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { flexGrow: 1, alignItems: 'center' },
  column: { flexGrow: 1, paddingTop: BANNER_HEIGHT, paddingBottom: Space[7] },
  centred: { justifyContent: 'center' },
  footer: { justifyContent: 'center' },
  buttons: { flex: 1, maxWidth: MAX_CONTENT_WIDTH, flexDirection: 'row', gap: Space[4] },
  button: { flex: 1 },
})

interface Props {
  /** What a screen reader says when the page opens. In a browser it reads the children. */
  announcement?: string
  /** One or more buttons, which share the width. */
  footer: ReactNode
  /** Stands in the middle of a high window. */
  isCentred?: boolean
  children?: ReactNode
}

/** What opens after a reading: a page that scrolls, above its buttons. */
export const ResponsePage = ({ announcement, footer, isCentred = false, children }: Props) => (
  <View style={styles.page}>
    <ScreenWidthProvider>
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <ContentContainer
          {...useAnnounced(announcement)}
          maxWidth={MAX_CONTENT_WIDTH}
          style={[styles.column, isCentred && styles.centred]}
        >
          {children}
        </ContentContainer>
      </ScrollView>
    </ScreenWidthProvider>
    <FooterBar style={styles.footer}>
      <View style={styles.buttons}>
        {Children.map(footer, button => (
          <View style={styles.button}>{button}</View>
        ))}
      </View>
      {/* Also once what lay above the page has closed, and when a further button has moved the others. */}
      {useIsUsable() && <LatePressShield holdsBack key={Children.count(footer)} />}
    </FooterBar>
  </View>
)
