import { type Ref } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { Sizes } from './sizes'

const styles = StyleSheet.create({
  gutters: { width: '100%', paddingHorizontal: Sizes.GUTTER_SIZE_LARGE },
  fill: { flex: 1 },
})

interface Props extends ViewProps {
  /** Whether it also fills the height of its parent. In a column that scrolls it can't. */
  fills?: boolean
  ref?: Ref<View>
}

/** As wide as its parent, with a padding at both sides. */
export const GutterView = ({ fills = true, style, ...rest }: Props) => (
  <View {...rest} style={[styles.gutters, fills && styles.fill, style]} />
)
