import { StyleSheet, View, type ViewProps } from 'react-native'
import { Sizes } from './sizes'

const styles = StyleSheet.create({
  gutters: { flex: 1, width: '100%', paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
})

/** Fills its parent, with a padding at both sides. */
export const GutterView = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.gutters, style]} />
)
