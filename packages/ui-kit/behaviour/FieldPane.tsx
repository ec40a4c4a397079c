import { isAndroid } from '@zelto/platform/name'
import { usePaneOnTop } from '@zelto/platform/paneOrder'
import { useRef } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'

const styles = StyleSheet.create({
  pane: { width: '100%', marginTop: 10, zIndex: 100 },
  // On Android an element gets no touches outside of its parent, so there the pane isn't laid over what follows the
  // field, but moves it down.
  belowField: isAndroid() ? {} : { position: 'absolute', top: '100%' },
  raised: { zIndex: 100 },
})

/** A pane that is open below a field, such as a list of suggestions. Its parent has to be an `OptionsPaneContainer`. */
export const FieldPane = ({ style, ...rest }: ViewProps) => {
  const pane = useRef<View>(null)
  usePaneOnTop(pane)
  return <View {...rest} ref={pane} style={[styles.pane, styles.belowField, style]} />
}

/** The view around a field and its `FieldPane`. While the pane is open, both lie above what follows them on the screen. */
export const OptionsPaneContainer = ({ isOpen = true, style, ...rest }: ViewProps & { isOpen?: boolean }) => (
  <View {...rest} style={[isOpen && styles.raised, style]} />
)
