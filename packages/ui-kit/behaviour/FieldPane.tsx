import { isAndroid } from '@zelto/platform/name'
import { usePaneOnTop } from '@zelto/platform/paneOrder'
import { useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

const styles = StyleSheet.create({
  pane: { width: '100%', marginTop: 10, zIndex: 100 },
  // On Android, where an element gets no touches outside of its parent, the pane moves down what follows.
  below: isAndroid() ? {} : { position: 'absolute', top: '100%' },
  raised: { zIndex: 100 },
})

/** The place of an open pane: right below the field, over what follows. */
export const FieldPane = ({ style, ...rest }: ViewProps) => {
  const pane = useRef<View>(null)
  usePaneOnTop(pane)
  return <View {...rest} ref={pane} style={[styles.pane, styles.below, style]} />
}

/** Holds a field and its pane. */
export const OptionsPaneContainer = ({ isOpen = true, style, ...rest }: ViewProps & { isOpen?: boolean }) => (
  <View {...rest} style={[isOpen && styles.raised, style]} />
)
