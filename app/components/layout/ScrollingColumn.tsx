import { Space } from '@zelto/theme/space'
import { type ReactNode, type Ref } from 'react'
import { type ScrollView, StyleSheet } from 'react-native'
import { ContentColumn } from './ContentColumn'
import { ScrollingPage } from './ScrollingPage'

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingVertical: Space[6] },
  middle: { justifyContent: 'center' },
})

interface Props {
  ref?: Ref<ScrollView>
  /** Whether content that is lower than the page stands in its middle. */
  isCentred?: boolean
  children: ReactNode
}

/** A page for a form or a text. It scrolls, and stays clear of the keyboard. */
export const ScrollingColumn = ({ ref, isCentred, children }: Props) => (
  <ScrollingPage ref={ref}>
    <ContentColumn fills={false} style={[styles.content, isCentred && styles.middle]}>
      {children}
    </ContentColumn>
  </ScrollingPage>
)
