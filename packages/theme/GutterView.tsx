import { type Ref } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Sizes } from './sizes'

const styles = StyleSheet.create({
  gutters: { width: '100%', paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  fill: { flex: 1 },
})

interface Props extends ViewProps {
  /** Whether the view also fills the height of its parent. Pass false within a `ScrollView`, which has no fixed height. */
  fills?: boolean
  ref?: Ref<View>
}

/** A view as wide as its parent, with the large gutter at both sides. */
export const GutterView = ({ fills = true, style, ...rest }: Props) => (
  <View {...rest} style={[styles.gutters, fills && styles.fill, style]} />
)
