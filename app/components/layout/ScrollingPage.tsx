import { dragBehavior, keyboardAvoidViewBehavior } from '@zelto/platform/keyboard'
import { useContentTop } from '@zelto/platform/navigation'
import { Theme } from '@zelto/theme/theme'
import { type ReactNode, type Ref } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Theme.backgroundColor },
  content: { flexGrow: 1 },
})

interface Props {
  ref?: Ref<ScrollView>
  children: ReactNode
}

/**
 * A page that scrolls, and ends above the open keyboard. So a button at the end of a short page is also in view while somebody
 * types.
 */
export const ScrollingPage = ({ ref, children }: Props) => (
  <KeyboardAvoidingView
    behavior={keyboardAvoidViewBehavior()}
    keyboardVerticalOffset={useContentTop()}
    style={styles.page}
  >
    <ScrollView ref={ref} {...dragBehavior()} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </KeyboardAvoidingView>
)
