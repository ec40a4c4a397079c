import { scrollBehavior } from '@zelto/platform/keyboard'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type ReactNode, type Ref } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { ContentColumn } from './ContentColumn'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { paddingVertical: Space[6] },
  middle: { flexGrow: 1, justifyContent: 'center' },
})

interface Props {
  ref?: Ref<ScrollView>
  /** Whether content that is lower than the page stands in its middle. */
  isCentred?: boolean
  children: ReactNode
}

/** A page for a form or a text. It scrolls, and stays clear of the keyboard. */
export const ScrollingColumn = ({ ref, isCentred, children }: Props) => (
  <ScrollView
    ref={ref}
    {...scrollBehavior()}
    style={styles.page}
    contentContainerStyle={isCentred && styles.middle}
  >
    <ContentColumn fills={false} style={styles.content}>
      {children}
    </ContentColumn>
  </ScrollView>
)
